import { Model, or, text } from '../../../base/model';

/** The first notice of loss, which opens an auto claim. */
export class ClaimFnolRequest extends Model({
  type: or(text, 'AUTO'),
  policyNumber: text,
  /** MM/DD/YYYY HH:mm:ss */
  timeOfLoss: text,
}) {}
