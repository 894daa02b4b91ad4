/** @jest-environment node */
import { screen } from '@testing-library/react-native';
import { BlocProvider } from '../../../base/bloc_react';
import { sandbox } from '../../services/test_sandbox';
import { openPage, press, see } from '../../testing/open_page';
import { LoadVehicleYears, VehicleChoiceBloc } from './vehicle_choice_bloc';
import { VehiclePickers } from './vehicle_pickers';

const thisYear = String(new Date().getFullYear());
const lastYear = String(Number(thisYear) - 1);

/**
 * The bloc is made here and returned, so that a test can compare its state with what the screen
 * shows.
 */
async function open() {
  const bloc = new VehicleChoiceBloc();
  const build = () => (
    <BlocProvider holders={[[VehicleChoiceBloc, bloc]]}>
      <VehiclePickers />
    </BlocProvider>
  );
  await openPage({ name: 'pickers', screen: 'Pickers', build });
  await bloc.submit(new LoadVehicleYears());
  return bloc;
}

/**
 * The pattern is open at its end, so it also matches a label that goes on after the word.
 */
async function choose(what: string, item: string) {
  await press(new RegExp(`^Select a ${what}`), 'combobox');
  await press(item, 'option');
}

test('each choice asks for the next list, by the code of the make, and clears the choices after it', async () => {
  const bloc = await open();
  await choose('year', thisYear);
  await choose('make', 'Mazda');
  await choose('model', 'Miata');
  // Choosing a model sends no request, so the last call is the one for the models. It carries the
  // code 'MAZD', although the list offered 'Mazda'.
  expect(sandbox.calls.at(-1)?.query).toEqual({ year: thisYear, make: 'MAZD' });
  expect(bloc.state).toMatchObject({ year: thisYear, make: { make: 'MAZD' }, model: 'Miata' });

  // Going back to the first choice must drop make and model, both on the screen and in the state.
  await choose('year', lastYear);
  await see('Select a make');
  expect(screen.queryByText('Miata')).toBeNull();
  expect([bloc.state.year, bloc.state.make, bloc.state.model]).toEqual([lastYear, undefined, undefined]);
});

test('without the service there are still years; a choice whose list fails is taken back', async () => {
  // Two unusable answers: the first meets the loading of the years, the second that of the makes.
  // The years then fall back to the computed range from 1981 to this year.
  sandbox.answer('vehicles/', { body: {}, times: 2 });
  const bloc = await open();
  expect([bloc.state.years[0], bloc.state.years.at(-1)]).toEqual(['1981', thisYear]);
  await choose('year', thisYear);
  await see('Our service is temporarily unavailable. Please try again later.');
  await press('OK');
  // The hint is back, so the field no longer shows the year that was taken back.
  await see('Select a year');
});
