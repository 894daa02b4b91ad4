import { joined } from '../../../base/joined';
import { Model, text } from '../../../base/model';

/** Where an agent or a policy holder is found. */
export class Address extends Model({
  addressLineOne: text,
  city: text,
  country: text,
  county: text,
  dpvReturnCode: text,
  lastStandardizedDate: text,
  poBoxIndicator: text,
  postalCode: text,
  standardizationIndicator: text,
  stateOrProvince: text,
  usageType: text,
}) {
  /** In two lines, as on a letter. */
  toString(): string {
    return joined('\n', this.addressLineOne, this.cityLine);
  }

  toStringNoLineBreaks(): string {
    return joined(', ', this.addressLineOne, this.cityLine);
  }

  private get cityLine() {
    const zip = this.postalCode?.trim().slice(0, 5);
    return joined(', ', this.city, joined(' ', this.stateOrProvince, zip));
  }
}
