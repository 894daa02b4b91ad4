import { Model, type Field, list, object, text } from '../../../base/model';
import { day } from '../client/fields';
import { ServiceResponse } from '../client/service_response';

/** One entry of an account's list of documents. */
export class BillingDocuments extends Model({
  documentId: text,
  documentType: text,
  effectiveDate: day,
  policyNumber: text,
  reportName: text,
  minimumDue: text,
}) {}

const asSent = list(object(() => BillingDocuments));
const time = ({ effectiveDate }: BillingDocuments) => effectiveDate?.getTime() ?? 0;

/** The newest first; of those of one day, the last that was sent. */
const newestFirst: Field<readonly BillingDocuments[] | undefined> = {
  ...asSent,
  read(value, json) {
    const documents = asSent.read(value, json);
    return documents && [...documents].reverse().sort((a, b) => time(b) - time(a));
  },
};

export class BillingDocumentsResponse extends ServiceResponse({ documents: newestFirst }) {}
