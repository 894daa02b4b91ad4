import { Vehicle } from '../../services/vehicles/vehicle';
import { VehicleCatalogue } from '../../services/vehicles/vehicle_catalogue';
import { VinTextChanged, VinBloc } from './vin_bloc';

const [first, second] = ['2HGFE2F59NH512846', 'JM1NDAD76P0553107'];
const getVinDetails = jest.spyOn(VehicleCatalogue, 'getVinDetails');
let bloc: VinBloc;

beforeEach(() => {
  jest.useFakeTimers();
  bloc = new VinBloc();
  getVinDetails.mockReset();
  getVinDetails.mockImplementation(vin => new Promise(resolve => setTimeout(resolve, 1000, new Vehicle({ vin }))));
});
afterEach(() => jest.useRealTimers());

async function type(text: string, thenWait: number) {
  bloc.add(new VinTextChanged(text));
  await jest.advanceTimersByTimeAsync(thenWait);
}

test('only a text that is long enough is looked up, after a pause and as it was typed', async () => {
  await type(first.slice(1), 2000);
  await type(second, 300);
  await type(`1${first.toLowerCase()}`, 2000);
  expect(getVinDetails.mock.calls).toEqual([[`1${first}`]]);
});

test('a vehicle is forgotten as soon as its VIN is edited', async () => {
  await type(first, 2000);
  expect(bloc.state.vehicle?.vin).toBe(first);
  await type(second, 0);
  expect(bloc.state).toEqual({ lookUp: 'running' });
  await type(second.slice(1), 2000);
  expect(bloc.state).toEqual({ lookUp: 'none' });
});

test('the late answer for an earlier text is not taken for the present one', async () => {
  await type(first, 1500);
  const settled = bloc.settled();
  await type(second, 2000);
  expect((await settled).vehicle?.vin).toBe(second);
});
