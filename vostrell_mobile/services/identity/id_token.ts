/*
 * Maps the claims of an identity token, already decoded to JSON, to properties. It checks neither
 * signature nor expiry.
 */
import { Model, at, list, number, object, or, text } from '../../../base/model';

class TokenAgreement extends Model({
  productType: at('product_type', text),
  agreementNumber: at('agreement_number', text),
  sourceSystem: at('source_system', text),
  permissionGroups: at('permission_groups', list(text)),
  partyRoleType: at('party_role_type', text),
}) {}

/**
 * A missing text claim reads as an empty text, so test for that and not for undefined. The fields
 * of TokenAgreement have no such fallback.
 */
const claim = (key: string) => at(key, or(text, ''));

/** The claims of the identity token. */
export class IdToken extends Model({
  atHash: claim('at_hash'),
  sub: claim('sub'),
  iss: claim('iss'),
  agreements: or(list(object(() => TokenAgreement)), []),
  trustLevel: claim('trust_level'),
  givenName: claim('given_name'),
  identityMethod: claim('identity_method'),
  userId: claim('userId'),
  aud: claim('aud'),
  ecn: claim('ecn'),
  authMethod: claim('auth_method'),
  scope: claim('scope'),
  guid: claim('guid'),
  realm: claim('realm'),
  exp: or(number, 0),
  iat: or(number, 0),
  familyName: claim('family_name'),
  email: claim('email'),
}) {}
