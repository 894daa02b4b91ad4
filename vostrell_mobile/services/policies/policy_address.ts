import { Model, text } from '../../../base/model';
import { UIDisplayAddress } from '../accounts/ui_display_address';

/** An address as a request for roadside assistance writes it. */
export class RsaAddress extends Model({
  city: text,
  country: text,
  state: text,
  streetAddress1: text,
  streetAddress2: text,
  zip: text,
}) {}

/** Where a policy is addressed to or its vehicle is kept. */
export class PolicyAddress extends UIDisplayAddress {
  get rsaAddress(): RsaAddress {
    return new RsaAddress({
      city: this.city,
      country: 'US',
      state: this.state,
      streetAddress1: this.addressLine1,
      streetAddress2: this.addressLine2,
      zip: this.postalCode?.slice(0, 5),
    });
  }
}
