import { useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { BackSwipe } from '../../../platform/screen/back_swipe';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { WizardPage, type WizardPageProps } from '../../common/pages/wizard_page';
import { abandonChange, onBackButtonClick } from '../../policy_changes/leave_change';
import { DriverBloc } from '../driver_bloc';
import { type Topic, maritalStatusPageName, pageNameOf } from './page_names';

interface DriverPageProps<Values> extends Omit<WizardPageProps<Values>, 'pageTitle' | 'color' | 'onCancel'> {
  /** None for the page that asks about the partner, whose "Cancel" is not reported. */
  topic?: Topic;
  pageTitle?: string;
  /** Where "Back" leads. Without it the page before has been saved, and going back gives the change up. */
  onPrevious?(): void;
}

/** The frame of every page of a driver change. */
export function DriverPage<Values>({ topic, onPrevious, ...page }: DriverPageProps<Values>) {
  const { change } = useBlocState(useBloc(DriverBloc));
  const pageName = topic && pageNameOf(change.driverFlowName, topic);
  return (
    <BackSwipe onSwipe={navigator.back}>
      <WizardPage
        pageTitle="Policy Changes"
        color={VLColors.blue}
        onCancel={() => abandonChange(change, pageName)}
        onBack={onPrevious ?? (() => onBackButtonClick(change, pageName ?? maritalStatusPageName))}
        secondaryButton={onPrevious && { text: 'Back', onPressed: onPrevious }}
        {...page}
      />
    </BackSwipe>
  );
}
