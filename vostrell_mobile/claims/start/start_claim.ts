import { navigator, page } from '../../../base/navigator';
import { Argument } from '../../../base/routes';
import type { Agreement } from '../../services/policies/agreement';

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

/** Opens the wizard of the policy's kind; that for autos where no policy is known. */
export function openClaimWizard(agreement?: Agreement) {
  const firstPage =
    agreement && !isAuto(agreement)
      ? page('claims', new Argument('/propertyClaimGettingStarted', 'Claims Property FNOL _ Intro', agreement))
      : page('claims', new Argument('/autoClaimGettingStarted', 'Claims Auto FNOL _ Intro', agreement));
  void navigator.push(firstPage);
}

/** Of several policies the customer chooses one first, on a page that analytics know as `choiceScreen`. */
export function startClaim(eligible: readonly Agreement[], choiceScreen: string) {
  if (eligible.length === 1) openClaimWizard(eligible[0]);
  if (eligible.length > 1)
    void navigator.push(page('claims', new Argument('/claimPolicySelect', choiceScreen, eligible)));
}
