import { Model, list, object, required, text } from '../../../base/model';

/** One document of a policy, to be downloaded by its identifier. */
export class Document extends Model({
  documentId: text,
  documentType: text,
  effectiveDate: text,
  policyNumber: text,
  reportName: text,
  name: text,
  documentTitle: text,
  runDate: text,
  displayDate: text,
}) {}

/** The documents of one kind, such as the declarations. */
export class DocumentGroup extends Model({
  groupTitle: text,
  documents: required(list(object(() => Document))),
}) {}
