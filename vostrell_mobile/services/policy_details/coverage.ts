import { Model, flag, list, number, object, required, text } from '../../../base/model';
import { textForm } from '../client/fields';

class Option extends Model({ description: text, priority: number, value: text }) {}

/** What can be set about a coverage: a limit or a deductible. */
class Term extends Model({
  code: textForm,
  description: textForm,
  editable: flag,
  options: required(list(object(() => Option))),
  spreadable: textForm,
  type: textForm,
}) {}

export class SelectedValue extends Model({ code: text, value: text, description: text }) {}

class ActualTermAmount extends Model({ amount: number, currency: textForm }) {}
class CoverageCost extends Model({ actualTermAmount: object(() => ActualTermAmount) }) {}

/** One coverage of the policy, of a vehicle or of a driver. */
export class Coverage extends Model({
  available: flag,
  category: text,
  coverageCost: required(list(object(() => CoverageCost))),
  coverageId: text,
  coverageLevel: text,
  description: text,
  editable: flag,
  mandatory: flag,
  name: text,
  selectedValue: required(list(object(() => SelectedValue))),
  terms: required(list(object(() => Term))),
  monthlyCoverageAmount: text,
  coverageDetail: text,
  /** The vehicle or driver that it belongs to. */
  coverableId: text,
}) {
  /** What tells this coverage from the others of the policy, whatever is chosen for it. */
  get key(): string {
    return [this.coverageId, this.coverableId].filter(part => part !== undefined).join('_');
  }
}

const coverages = required(list(object(() => Coverage)));

/** The coverages of one vehicle, with the main ones as display texts. */
export class CoverageDetails extends Model({
  bodilyInjuryLiabilityPerOccurrence: text,
  bodilyInjuryLiabilityPerPerson: text,
  collisionDeductible: text,
  comprehensiveDeductible: text,
  displayVehicleName: text,
  propertyDamageLiabilityPerOccurrence: text,
  vehicleCoverages: coverages,
}) {}

class DriverCoverageDetails extends Model({
  showDriverLevelCoverages: flag,
  driverName: text,
  driverCoverages: coverages,
}) {}

/** All coverages of a policy. */
export class CoveragesResponse extends Model({
  coverageDetails: required(list(object(() => CoverageDetails))),
  driverCoverageDetails: required(list(object(() => DriverCoverageDetails))),
  featureCoverages: coverages,
  policyCoverages: coverages,
}) {
  get hasRoadsideAssistance(): boolean {
    return this.policyCoverages.some(
      ({ name, selectedValue }) =>
        name === 'Roadside Assistance' && selectedValue.some(({ value }) => value === '0' || value === '1'),
    );
  }
}
