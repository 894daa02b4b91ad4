interface LocationType {
  label: string;
  /** The service's code. */
  value: string;
  /** What the driver of the service truck needs to know, where the address is not enough. */
  help?: string;
}

const parkingSection = 'Please enter parking section information.';

export const locationTypes: readonly LocationType[] = [
  { label: 'Driveway', value: 'Residence/Work-Driveway' },
  { label: 'Parking lot (general)', value: 'GeneralParkingLot', help: parkingSection },
  { label: 'Parking lot (residence/work)', value: 'Residence/Work-ParkingLot', help: parkingSection },
  { label: 'Street (roadside)', value: 'Roadside-Street', help: parkingSection },
  { label: 'Street (residence/work)', value: 'Residence/Work-Street', help: parkingSection },
  { label: 'Home garage', value: 'Residence/Work-ParkingGarage' },
  {
    label: 'Multi-level parking structure',
    value: 'GeneralParkingGarage',
    help: 'Please enter parking section, floor, clearance(ft) information, if applicable.',
  },
  {
    label: 'Highway/highway ramp',
    value: 'Roadside-Highway',
    help: 'Please enter highway Name, Direction, Exit Number/Mile Marker information, Ramp Type (On-Ramp, Off-Ramp) if applicable.',
  },
];

export const locationTypeOf = (code: string | undefined) => locationTypes.find(({ value }) => value === code);
