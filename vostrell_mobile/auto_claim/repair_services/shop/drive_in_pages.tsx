/*
 * Lets the customer pick a day and time at a drive-in, then either submits the claim or first
 * repeats the appointment on a confirmation page. The two pages share no props: the first keeps
 * the appointment in the claim's bloc, and the second reads it back from there, along with the
 * shop.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../../base/bloc_react';
import { useVLForm } from '../../../../vostrell_ui/forms/form';
import { Copy, Heading } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { addAppointmentToCalendar, appointmentLine } from '../../../common/appointment/appointment';
import { type AppointmentEntry, ScheduleAppointment } from '../../../common/appointment/schedule_appointment';
import { ContactTile } from '../../../common/elements/contact_tile';
import { useSend } from '../../../common/use_send';
import { AutoClaimBloc } from '../../auto_claim_bloc';
import { steps } from '../../steps';
import { useAutoClaim } from '../../wizard/auto_claim_page';
import { reportsOf } from '../../wizard/reports';
import { ServicePage } from '../service_page';
import { KeepRepairAnswer } from '../state/services_events';
import { useServices } from '../use_services';
import { ScheduleShopPage, ShopSection, useChosenShop } from './schedule_shop_page';
import { ShopContact } from './shop_contact';

const report = reportsOf('Claims Auto FNOL _ Schedule Drive In');

/** Books a day and a time at a drive-in. */
export function DriveInShopAppointment() {
  const form = useVLForm<AppointmentEntry>();
  // The day is held here and the time in the form, so the two are joined only when the appointment
  // is recorded. The day is an empty string until one is selected.
  const [appointmentDate, setAppointmentDate] = useState('');
  const { appointments = [] } = useChosenShop();
  const send = useSend(useBloc(AutoClaimBloc));
  const services = useServices();

  // An entry without a date is left out, and one without times keeps its day with an empty list.
  // Entries for "Mon" with two times and for no date give one day, "Mon". If a date came twice,
  // the later entry would replace the earlier one's times.
  const timesByDay = Object.fromEntries(
    appointments.flatMap(day => (day.appointmentDate ? [[day.appointmentDate, day.appointmentTimes ?? []]] : [])),
  );
  const days = Object.keys(timesByDay);

  // Returns the promise of the send, so that both ways out can wait until the claim has the
  // appointment.
  const recordAppointment = () =>
    send(new KeepRepairAnswer({ appointmentDate, appointmentTime: form.getValues().appointmentTime }));
  // The confirmation page shows what the claim holds, so opening it before the send is done could
  // show no appointment or an earlier one.
  const onContinue = async () => {
    await recordAppointment();
    steps.open('/autoClaimServiceDriveInShopAppointmentConfirmationRoute');
  };
  const onSubmit = async () => {
    await recordAppointment();
    report('DriveInShopAndAutoClaimSubmit');
    await services.submitWithServices(report);
  };
  // Without days, canBeBooked is false, which takes away both the way to the rental page and the
  // drag to submit. Only the way back is left, as the text below asks.
  return (
    <ScheduleShopPage form={form} onContinue={onContinue} onSubmit={onSubmit} canBeBooked={days.length > 0}>
      <ShopSection>
        {days.length > 0 ? (
          <ScheduleAppointment days={days} timesByDay={timesByDay} onDaySelected={setAppointmentDate} />
        ) : (
          <Copy text="This drive-in has no appointments available. Please go back and choose another one." />
        )}
      </ShopSection>
    </ScheduleShopPage>
  );
}

/** Repeats the appointment before the rental car is asked for. */
export function DriveInShopAppointmentConfirmation() {
  // This can be undefined while the page fades out after the claim is given up. The appointment
  // tile is then left out, and useChosenShop gives an empty shop.
  const choice = useAutoClaim().repair;
  const shop = useChosenShop();
  const services = useServices();
  return (
    <ServicePage pageTitle="Shop confirmation" onContinue={services.openRentalPage} insets={styles.page}>
      <View style={styles.heading}>
        <Heading text="Appointment details" />
      </View>
      {choice && (
        <ContactTile
          icon="calendar"
          title={appointmentLine(choice)}
          color={VLColors.teal}
          onPressed={() => addAppointmentToCalendar(choice, shop.shopName)}
        />
      )}
      <ShopContact shop={shop} firstLine={shop.primaryAddress?.displayName} />
    </ServicePage>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 20 }, heading: { paddingHorizontal: 20 } });
