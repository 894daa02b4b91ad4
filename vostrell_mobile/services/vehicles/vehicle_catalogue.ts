import { type Json, Model, text } from '../../../base/model';
import { ApiProvider } from '../client/api_provider';
import { lostAnswer } from '../client/exceptions';
import { HeadersProvider } from '../client/headers_provider';
import { Vehicle } from './vehicle';

export class VehicleMake extends Model({
  /** The code that the service knows the make by. */
  make: text,
  makeDescription: text,
}) {}

const get = (what: string, query?: Record<string, string | undefined>) =>
  ApiProvider.get({
    path: `vehicles/${what}`,
    query,
    headers: HeadersProvider.getPoliciesRequestHeaders(),
    protected: true,
  });

function entriesOf({ data }: Json): unknown[] {
  if (!Array.isArray(data)) throw new TypeError('expected a list');
  return data;
}

/** The vehicles that the insurer knows. */
export const VehicleCatalogue = {
  getVehicleYears: async () => entriesOf(await get('years')).map(String),

  getVehicleMakes: async (year: string) =>
    entriesOf(await get('makes', { year })).map(make => VehicleMake.fromJson(make)),

  getVehicleModels: async ({ year, make }: { year?: string; make?: string }) =>
    entriesOf(await get('models', { year, make })).map(String),

  /** Nothing where the answer names no vehicle. */
  async getVinDetails(vin: string): Promise<Vehicle | undefined> {
    const answer = await get('vin', { state: '0', vin });
    if (Object.keys(answer).join() === 'statusCode') throw lostAnswer(); // an empty body
    const vehicle = Vehicle.fromJson(answer);
    return vehicle.year && vehicle.make ? vehicle.copyWith({ vin: vehicle.vin || vin }) : undefined;
  },
};
