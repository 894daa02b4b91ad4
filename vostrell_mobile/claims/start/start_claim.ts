import { navigator, page } from '../../../base/navigator';
import { Argument } from '../../../base/routes';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { steps as autoSteps } from '../../auto_claim/steps';
import type { Agreement } from '../../services/policies/agreement';
import { generalMessage } from '../../settings';
import { steps as propertySteps } from '../property/steps';

interface OfBusiness {
  lineOfBusiness?: string;
}

const isAuto = ({ lineOfBusiness }: OfBusiness) => lineOfBusiness?.toLowerCase() === 'personal auto';
const isProperty = ({ lineOfBusiness }: OfBusiness) => lineOfBusiness?.toLowerCase() === 'property';

/** Whether the app files claims in this line of business. */
export const isAutoOrProperty = (agreement: OfBusiness) => isAuto(agreement) || isProperty(agreement);

/** Campers, boats, motorcycles and the like count as personal auto; only their numbers tell them from cars. */
export const isCarOrProperty = (agreement: Agreement) =>
  isProperty(agreement) || (isAuto(agreement) && !/RV|REV|BT|MC|MD|MS/.test(agreement.number ?? ''));

/** The policies are not loaded, and the service takes no claim without one. */
const showNoPolicy = () => void showAlert({ message: generalMessage });

/** Opens the wizard of the policy's kind. */
export function openClaimWizard(agreement: Agreement | undefined) {
  if (!agreement) return showNoPolicy();
  const firstPage = isAuto(agreement)
    ? autoSteps.pageOf('/autoClaimGettingStarted', agreement)
    : propertySteps.pageOf('/propertyClaimGettingStarted', agreement);
  void navigator.push(firstPage);
}

/** Of several policies the customer chooses one first, on a page that analytics know as `choiceScreen`. */
export function startClaim(eligible: readonly Agreement[] | undefined, choiceScreen: string) {
  if (!eligible) return showNoPolicy();
  if (eligible.length === 1) openClaimWizard(eligible[0]);
  if (eligible.length > 1)
    void navigator.push(page('claims', new Argument('/claimPolicySelect', choiceScreen, eligible)));
}
