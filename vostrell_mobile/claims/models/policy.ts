import { Model, at, list, object, or, text } from '../../../base/model';

const textOrEmpty = or(text, '');

class RateLimit extends Model({ currency: textOrEmpty, amount: textOrEmpty }) {}
const limit = object(() => RateLimit);

class ClaimCoverage extends Model({
  dailyLimit: limit,
  exposureLimit: limit,
  publicId: textOrEmpty,
  deductible: limit,
  effectiveDate: textOrEmpty,
  coverageGroup: textOrEmpty,
  incidentLimit: limit,
  sequenceNumber: textOrEmpty,
  name: textOrEmpty,
  expirationDate: textOrEmpty,
}) {}

class ClientVehicle extends Model({ vin: at('vIN', textOrEmpty), coverages: list(object(() => ClaimCoverage)) }) {}

class PolicyDetail extends Model({ vehicles: list(object(() => ClientVehicle)) }) {}

class LobPolicyDetail extends Model({ personalAuto: object(() => PolicyDetail) }) {}

/** The policy behind a claim, with the coverages of its vehicles. */
export class Policy extends Model({ lobs: object(() => LobPolicyDetail) }) {}
