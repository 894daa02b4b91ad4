import { StyleSheet, View } from 'react-native';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { AlertBox } from '../../../vostrell_ui/notices/alert_box';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { WhomToContact } from '../../claims/wizard/submitted_claim';
import { addAppointmentToCalendar, appointmentLine } from '../../common/appointment/appointment';
import { settings } from '../../settings';
import type { AutoClaimState } from '../auto_claim_state';
import { bookingTrouble } from '../repair_services/models/booking';
import type { RepairChoice } from '../repair_services/models/choices';
import { ShopContact } from '../repair_services/shop/shop_contact';

const seeEmail = 'Refer to your email for additional information and next steps.';
const askAssociate = `Please work with your claims associate to arrange an estimate. ${seeEmail}`;

/** Only a choice that the service took is spoken of as made. */
function booked(state: AutoClaimState) {
  const isBooked = state.booking?.outcome === 'accepted' && state.booking.asked.length > 0;
  const { repair, rental } = isBooked ? state : {};
  const hasShop = repair?.type === 'bastrynAuto' || repair?.type === 'driveIn';
  return { repair, shop: hasShop ? repair.serviceProvider : undefined, hasRental: rental?.isWanted };
}

/** What happens next with a submitted claim. */
export function NextSteps({ state }: { state: AutoClaimState }) {
  const { repair, shop, hasRental } = booked(state);
  const trouble = bookingTrouble(state.booking);
  return (
    <>
      {trouble && <AlertBox icon="warning" color={VLColors.redAccent} message={trouble} />}
      {(repair?.type === 'decideLater' || !(shop || hasRental)) && <Copy text={askAssociate} />}
      {repair?.type === 'driveIn' && <Appointment repair={repair} />}
      {shop && <Copy text={`You've chosen to work with ${shop.shopName ?? 'your shop'}. ${seeEmail}`} />}
      {hasRental && (
        <Copy text={`You’ve chosen to receive a rental car from ${settings.rentalPartner.name}. ${askAssociate}`} />
      )}
    </>
  );
}

const Appointment = ({ repair }: { repair: RepairChoice }) => (
  <View style={styles.appointment}>
    <Copy text="Your appointment is:" />
    <Copy text={appointmentLine(repair)} fontWeight="700" />
    <View style={styles.button}>
      <VLOutlineButton
        text="Add to calendar"
        onPressed={() => addAppointmentToCalendar(repair, repair.serviceProvider?.shopName)}
      />
    </View>
  </View>
);

export function ChosenShop({ state }: { state: AutoClaimState }) {
  const { shop } = booked(state);
  if (!shop) return null;
  return (
    <WhomToContact name={shop.shopName}>
      <ShopContact shop={shop} />
    </WhomToContact>
  );
}

const styles = StyleSheet.create({ appointment: { gap: 4 }, button: { width: 200, marginTop: 8 } });
