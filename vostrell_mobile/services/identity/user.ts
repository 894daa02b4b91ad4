import { Model, flag, list, object, text, type Field } from '../../../base/model';
import { ContactPoint } from '../accounts/contact_point';
import { sentOnly } from '../client/fields';

/** The service writes the user name in two ways. */
const userName: Field<string | undefined> = {
  ...text,
  read: (value, json) => text.read(value ?? json.username, json),
};

export class User extends Model({
  firstName: text,
  lastName: text,
  email: text,
  /** The customer number. */
  ecn: text,
  guid: text,
  password: text,
  accountStatus: text,
  userName,
  accountPin: sentOnly(text),
  /** Whether the electronic service agreement was accepted. */
  esaCompliant: flag,
  phoneNumber: sentOnly(text),
  contactPoints: list(object(() => ContactPoint)),
  maritalStatus: text,
  gender: text,
  dateOfBirth: text,
}) {}
