/*
 * Models what the customer may act on and how they proved who they are. Missing agreements read as
 * an empty list, so callers can loop without a check; permissions keep whatever JSON they hold.
 */
import { Model, list, object, or, text } from '../../../base/model';
import { anything } from '../client/fields';

/** One agreement that the customer may act on. */
class AgreementAuthorities extends Model({
  type: text,
  system: text,
  number: text,
  displayNumber: text,
  orgIdentifier: text,
  startDate: text,
  endDate: text,
  lineOfBusiness: text,
  permissions: list(anything()),
}) {}

export class Authority extends Model({
  realm: text,
  trustLevel: text,
  authMethod: text,
  identityMethod: text,
  agreementAuthorities: or(list(object(() => AgreementAuthorities)), []),
}) {}
