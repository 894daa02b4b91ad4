/*
 * Builds the client identifier and three base addresses from EnvConfig anew on each read. The
 * bases end in a slash, so a path is appended without a leading one.
 */
import { EnvConfig } from '../../env_config';

/** The bases that every call's path is appended to. */
export class Gateways {
  static get clientId() {
    return EnvConfig.clientId ?? '';
  }
  static get kelvoraBasePath() {
    return `${EnvConfig.apigee}/customer-relationship-management/kelvora/v1/`;
  }
  static get cardEncryptionBasePath() {
    return `${EnvConfig.apigeePci}/finance-management/encrypt-decrypt-payment-card/v1/`;
  }
  static get paymentCardProfileBasePath() {
    return `${EnvConfig.apigeePci}/billing-collections/chase-profile-creation/v1/`;
  }
}
