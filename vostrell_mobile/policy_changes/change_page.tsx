import { PageHeader } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { WizardPage, type WizardPageProps } from '../common/pages/wizard_page';
import { abandonChange, onBackButtonClick } from './leave_change';
import type { PendingChange } from './pending_change';

export interface ChangePageProps<Values> extends Omit<WizardPageProps<Values>, 'color'> {
  heading: string;
  change: PendingChange;
  /** What the insurer is told when the customer gives an open change up here. */
  pageName?: string;
}

/** A step of a policy change. "Cancel" and Back leave no change open behind them. */
export const ChangePage = <Values,>({ heading, change, pageName, children, ...page }: ChangePageProps<Values>) => (
  <WizardPage
    color={VLColors.blue}
    onCancel={() => abandonChange(change, change.policyChangeId && pageName)}
    onBack={() => onBackButtonClick(change)}
    {...page}
  >
    <PageHeader text={heading} />
    {children}
  </WizardPage>
);
