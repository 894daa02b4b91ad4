import { View } from 'react-native';
import { stateCodes } from '../../../base/us_states';
import { Label } from '../../../vostrell_ui/forms/label';
import { AppPicker, DropdownPicker } from '../../../vostrell_ui/pickers/app_picker';
import { VLDatePicker } from '../../../vostrell_ui/pickers/date_picker';
import { VLTimePicker } from '../../../vostrell_ui/pickers/time_picker';
import { ListSelector, SearchableListSelector } from '../../../vostrell_ui/selectors/list_selector';

const problems = [{ value: 'Flat tire' }, { value: 'Dead battery' }, { value: 'Out of gas' }, { value: 'Locked out' }];

export const Lists = () => (
  <View>
    <Label labelText="State">
      <AppPicker name="state" initialValue="IL" options={stateCodes.map(value => ({ value }))} />
    </Label>
    <Label labelText="Vehicle problem">
      <DropdownPicker
        name="problem"
        isRequired
        title="Please select the problem with the vehicle"
        hintText="Please select"
        options={problems}
      />
    </Label>
    <ListSelector
      name="maritalStatus"
      isRequired
      labelText="Marital status"
      items={['Married', 'Single', 'Divorced', 'Widowed', 'Separated']}
    />
    <ListSelector name="fixed" isRequired labelText="Relationship" items={['Spouse']} initialValue="Spouse" readOnly />
    <SearchableListSelector
      name="licenseState"
      isRequired
      labelText="Driver's License state"
      items={stateCodes}
      searchMode="startswith"
    />
    <Label labelText="Date of birth">
      <VLDatePicker name="birth" isRequired initialValue="05/15/1990" lastDate={new Date()} />
    </Label>
    <Label labelText="Incident date">
      <VLDatePicker name="incidentDate" isRequired lastDate={new Date()} />
    </Label>
    <Label labelText="Incident time">
      <VLTimePicker name="incidentTime" isRequired />
    </Label>
  </View>
);
