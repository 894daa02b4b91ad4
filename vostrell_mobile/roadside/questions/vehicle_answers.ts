import type { Placemark } from '../../../platform/phone/places';
import type { YesNo } from '../../../vostrell_ui/choices/yes_no';
import type { VehicleTrailerCovered } from '../../services/vehicles/vehicle_trailer_covered';
import { disablementReason } from '../models/problems';
import { Comment, RsaVehicle, ServiceDetails, TowDestination } from '../models/request_parts';
import type { RoadSideAssistanceRequest } from '../models/road_side_assistance_request';
import { rsaPlace } from '../models/rsa_place';
import { SetVehicleInfo } from '../rsa_bloc';

export const notOnPolicy = 'Other';

export interface VehicleStepValues {
  /** Its place on the policy, or `notOnPolicy`: two vehicles may have one name. */
  vehicle: string;
  vin?: string;
  year?: string;
  make?: string;
  model?: string;
  problem: string;
  problemDescription?: string;
  towLocation?: string;
  destinationType?: string;
  destinationBusinessName?: string;
  customerAtLocation: YesNo;
  keysLocation?: string;
  comments?: string;
}

interface Known {
  vehicles: readonly VehicleTrailerCovered[];
  saved: RoadSideAssistanceRequest;
  /** The place that the field of the tow destination has found. */
  found?: Placemark;
}

export function vehicleInfoEvent(values: VehicleStepValues, known: Known) {
  const { problem, problemDescription, keysLocation, comments, customerAtLocation } = values;
  const isOther = values.vehicle === notOnPolicy;
  const vehicle = isOther ? typedVehicle(values) : policyVehicle(known.vehicles[Number(values.vehicle)]);
  const serviceDetails = new ServiceDetails({
    comments: [new Comment({ value: comments })],
    disablementReason: disablementReason({ problem, answer: problemDescription }),
    vehicleProblem: problem,
    problemDescription,
  });
  const otherVehicle = isOther ? vehicle : known.saved.otherVehicle;
  const towDestination = problem === 'Tow' ? destination(values, known) : undefined;
  return new SetVehicleInfo(
    { vehicleChoice: values.vehicle, vehicle, otherVehicle, serviceDetails, towDestination, keysLocation },
    customerAtLocation,
  );
}

const typedVehicle = ({ vin, year, make, model }: VehicleStepValues) => new RsaVehicle({ vin, year, make, model });

const policyVehicle = ({ vin, year, fullMake, model }: VehicleTrailerCovered) =>
  new RsaVehicle({ vin, year: year?.toString(), make: fullMake, model });

function destination(values: VehicleStepValues, { found, saved: { towDestination } }: Known) {
  const { towLocation, destinationType, destinationBusinessName } = values;
  const saved = { ...towDestination, address: towDestination?.rsaAddress };
  const { address, geographicalCoordinates } = rsaPlace(towLocation, { found, saved });
  return new TowDestination({ rsaAddress: address, geographicalCoordinates, destinationType, destinationBusinessName });
}
