import { View } from 'react-native';
import { DateFormatter } from '../../base/date_formatter';
import { BlocProvider } from '../../base/bloc_react';
import { PhysicalAddressForm } from '../common/address_form/physical_address_form';
import { ScheduleAppointment } from '../common/appointment/schedule_appointment';
import { GeolocationBloc } from '../common/places/geolocation_bloc';
import { GeolocationTextField } from '../common/places/geolocation_text_field';

const days = Array.from({ length: 8 }, (_, index) => {
  const today = new Date();
  return DateFormatter.format(new Date(today.getFullYear(), today.getMonth(), today.getDate() + index), 'yyyy-MM-dd');
});
const timesByDay = Object.fromEntries(days.map(day => [day, ['9:00 AM', '11:30 AM', '2:00 PM']]));

export const Places = () => (
  <View>
    <BlocProvider holders={[[GeolocationBloc, () => new GeolocationBloc()]]}>
      <GeolocationTextField
        name="location"
        labelText="Where is your vehicle?"
        hintText="Street, City, State Zip"
        showCurrentLocation
        homeAddress="12 Oak Street, Springfield, IL 62701"
        showDontKnow
      />
    </BlocProvider>
    <PhysicalAddressForm labelText="Mailing address" namePrefix="mailing" showCurrentLocation />
    <ScheduleAppointment days={days} timesByDay={timesByDay} onDaySelected={() => {}} />
  </View>
);
