import { BlocProvider } from '../../../base/bloc_react';
import { DateFormatter } from '../../../base/date_formatter';
import { VLPrimaryButton } from '../../../vostrell_ui/buttons/buttons';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import { PhysicalAddressForm } from '../../common/address_form/physical_address_form';
import { ScheduleAppointment } from '../../common/appointment/schedule_appointment';
import { GeolocationTextField } from '../../common/places/geolocation_text_field';
import { placesHolders } from '../../common/places/holders';

const days = Array.from({ length: 8 }, (_, index) =>
  DateFormatter.format(DateFormatter.daysLater(new Date(), index), 'yyyy-MM-dd'),
);
const timesByDay = Object.fromEntries(days.map(day => [day, ['9:00 AM', '11:30 AM', '2:00 PM']]));

export function Places() {
  const form = useEnclosingForm();
  return (
    <>
      <BlocProvider holders={placesHolders}>
        <GeolocationTextField
          name="location"
          labelText="Where is your vehicle?"
          hintText="Street, City, State Zip"
          showCurrentLocation
          homeAddress="12 Oak Street, Springfield, IL 62701"
          customLocation={{ title: 'Incident Location', address: '28 Orchard Road, Albany, NY 12207' }}
          showDontKnow
        />
      </BlocProvider>
      <PhysicalAddressForm labelText="Mailing address" namePrefix="mailing" showCurrentLocation />
      <ScheduleAppointment days={days} timesByDay={timesByDay} onDaySelected={() => {}} />
      <VLPrimaryButton text="Continue" onPressed={() => void form.validate()} />
    </>
  );
}
