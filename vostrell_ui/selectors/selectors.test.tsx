/*
 * Runs the pickers and list selectors in one real form under an overlay host, and checks what is
 * written, shown, spoken and searched. Every test starts from a fresh render of the same five
 * fields. The helpers find a field by its accessible name, open it and read the options on offer.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { OverlayHost, backOnOverlay } from '../../base/overlay';
import { press, type } from '../../base/testing/press_and_type';
import { VLForm } from '../forms/form';
import { VLFormState } from '../forms/form_state';
import { AppPicker, DropdownPicker } from '../pickers/app_picker';
import { ListSelector, SearchableListSelector } from './list_selector';

/**
 * The form and the mock are shared by all tests and not reset here, so the count of calls below
 * relies on no earlier test choosing a vehicle.
 */
const form = new VLFormState();
const onChanged = jest.fn();
const field = (name: RegExp) => screen.getByRole('combobox', { name, includeHiddenElements: true });
/**
 * The async act lets the promises started by the press settle before the test goes on.
 */
const open = (name: RegExp) => act(async () => fireEvent.press(field(name)));
const offered = () => screen.getAllByRole('option').map(option => within(option).getByText(/./).props.children);
const search = (text: string) => type(/^Search/, text);

const vehicles = [
  { value: 'Sedan', payload: 'VIN 1' },
  { value: 'Pickup', payload: 'VIN 2' },
];
const limits = [
  { value: { perPerson: 50 }, label: '$50,000' },
  { value: { perPerson: 100 }, label: '$100,000' },
];
/**
 * Chosen for the letter o: OH and OK begin with it, CO and MO only contain it, and TX has none.
 */
const states = ['CO', 'MO', 'OH', 'OK', 'TX'];

beforeEach(() =>
  render(
    <OverlayHost>
      <VLForm form={form}>
        <DropdownPicker
          name="vehicle"
          semanticLabel="Vehicle"
          title="Vehicles"
          options={vehicles}
          onChanged={onChanged}
        />
        <AppPicker name="limit" semanticLabel="Limit" options={limits} initialValue={limits[1].value} />
        <ListSelector name="fixed" labelText="Relationship" items={['Spouse']} readOnly />
        <SearchableListSelector name="state" labelText="State" items={states} searchMode="startswith" />
        <SearchableListSelector name="anywhere" labelText="Anywhere" items={states} />
      </VLForm>
    </OverlayHost>,
  ),
);

test('a choice is written and handed on with what it stands for; a closed list changes nothing', async () => {
  await open(/^Vehicle/);
  await press('Pickup', 'option');
  expect(form.getFieldValue('vehicle')).toBe('Pickup');
  expect(onChanged).toHaveBeenCalledWith('Pickup', 'VIN 2');
  // Two lists are closed without a choice, one by going back and one by the escape gesture; the
  // read-only field does not open at all.
  await open(/^Vehicle/);
  await act(async () => void backOnOverlay());
  await open(/^State/);
  await act(async () => void fireEvent(screen.getAllByRole('option')[0], 'accessibilityEscape'));
  await open(/^Relationship/);
  expect(screen.queryByRole('option')).toBeNull();
  expect(form.getFieldValue('vehicle')).toBe('Pickup');
  expect(onChanged).toHaveBeenCalledTimes(1);
});

test('an iPhone speaks what has no trait there', async () => {
  expect(field(/^Limit/)).toHaveAccessibilityValue({ text: '$100,000, pop-up button' });
  await open(/^Vehicle/);
  expect(screen.getByRole('option', { name: 'Sedan' })).toHaveAccessibilityValue({ text: 'option' });
  await act(async () => void backOnOverlay());
});

test('a value of any kind shows its label, and the wheel starts at it', async () => {
  expect(field(/^Limit/)).toHaveTextContent(/100,000/);
  await open(/^Limit/);
  // Done is pressed without turning the wheel, so the value written is the one it started at.
  await press('Done');
  expect(form.getFieldValue('limit')).toEqual({ perPerson: 100 });
});

test('a search finds what begins with the text or contains it, and is still there the next time', async () => {
  await open(/^State/);
  // A small o finds capitals, so case does not count.
  await search('o');
  expect(offered()).toEqual(['OH', 'OK']);
  await press('OK', 'option');
  // The list opens already filtered, before anything is typed; an empty search then brings all
  // five back.
  await open(/^State/);
  expect(offered()).toEqual(['OH', 'OK']);
  await search('');
  expect(offered()).toEqual(states);
  await act(async () => void backOnOverlay());
  await open(/^Anywhere/);
  await search('o');
  expect(offered()).toEqual(['CO', 'MO', 'OH', 'OK']);
});
