import { Model, text } from '../../../base/model';

/** A cause of an incident, or a source of water, from the service's list. */
export class Incident extends Model({ category: text, description: text, secondaryDescription: text, key: text }) {}

/** A part of a home that can be damaged, from the service's list. */
export class Damage extends Model({ category: text, description: text, key: text }) {}
