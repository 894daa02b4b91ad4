import { family, Refusal, signedIn } from '../calls/service';

const makes = [
  { make: 'HOND', makeDescription: 'Honda', models: ['Accord', 'Civic', 'Pilot'] },
  { make: 'MAZD', makeDescription: 'Mazda', models: ['CX-30', 'CX-5', 'Miata'] },
];

/** The two VINs that the catalogue knows. */
export const civic = { vin: '2HGFE2F59NH512846', year: 2022, make: 'HOND', fullMake: 'Honda', model: 'Civic' };
export const miata = { vin: 'JM1NDAD76P0553107', year: 2023, make: 'MAZD', fullMake: 'Mazda', model: 'Miata' };

/** The name of a make; what a customer typed stands for itself. */
export const fullMakeOf = (code: string) => makes.find(({ make }) => make === code)?.makeDescription ?? code;

/** Next year's models are on sale already. */
const modelYears = (count: number) =>
  Array.from({ length: count }, (_, index) => new Date().getFullYear() - count + index + 2);

/** The vehicles that the insurer knows, the same in every year. */
export const catalogue = family()
  .get('/vehicles/years', signedIn, c => c.json(modelYears(20)))
  .get('/vehicles/makes', signedIn, c => c.json(makes.map(({ make, makeDescription }) => ({ make, makeDescription }))))
  .get('/vehicles/models', signedIn, c => c.json(makes.find(({ make }) => make === c.req.query('make'))?.models ?? []))
  .get('/vehicles/vin', signedIn, c => {
    const vehicle = [civic, miata].find(({ vin }) => vin === c.req.query('vin'));
    if (!vehicle) throw new Refusal(404, 'No vehicle has this VIN.');
    const { year, fullMake, model } = vehicle;
    return c.json({ ...vehicle, vehicleType: 'auto', displayName: `${year} ${fullMake} ${model}` });
  });
