/*
 * Shows a fixed explanation of rental car coverage in a titled wizard page, without a form or any
 * state of the claim.
 */
import { Copy } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { WizardPage } from '../../../common/pages/wizard_page';
import { settings } from '../../../settings';

/**
 * The blank line inside the template literal is part of the text, and it is what separates the two
 * paragraphs. The partner's name is put in once, when the module loads, so a later change of the
 * setting would not reach this text.
 */
const details = `Also known as loss of use, rental car expense coverage gives you access to a rental car while repairs are being completed. You're free to choose any rental car company. You'll need to submit your receipts for reimbursement, which is limited to the maximum daily limit stated in your Declarations and is subject to the terms and conditions of your policy. Your daily amount includes any applicable taxes or fees, up to your limit.

Please refer to your policy contract, contact your agent or call your claims associate for more information. If you need immediate assistance and you're filing outside of business hours or during a holiday, you may contact a rental car company of your choice or the nearest open ${settings.rentalPartner.name}. Generally, airport locations have extended hours, but you may want to call and confirm they're open.`;

export const RentalVehicleDetails = () => (
  <WizardPage pageTitle="Rental Details" color={VLColors.teal}>
    <Copy text={details} />
  </WizardPage>
);
