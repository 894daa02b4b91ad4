interface Described {
  year?: string | number;
  fullMake?: string;
  model?: string;
}

/** "2022 Honda Civic". */
export const vehicleText = ({ year, fullMake, model }: Described = {}) =>
  [year, fullMake, model].filter(Boolean).join(' ');

/** How the business events name a vehicle that joins a policy. */
export const addedVehicleText = ({ vehicle, replaced }: { vehicle?: Described; replaced?: Described }) =>
  replaced
    ? `Replaced (${vehicleText(replaced)}) with (${vehicleText(vehicle)})`
    : `Added vehicle "${vehicleText(vehicle)}"`;
