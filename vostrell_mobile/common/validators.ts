import { DateFormatter } from '../../base/date_formatter';
import { RegExList } from './reg_ex_list';

/** Gives the words of what is wrong with an entry, or nothing for a valid one. */
type Validator = (value: string | undefined) => string | undefined;

interface Check {
  regEx?: RegExp;
  isOptionalField?: boolean;
}

export const FieldCheck = {
  isEmptyInputValue: (value: string | undefined) => (value ?? '').trim() === '',

  /** Owns the rule for empty entries; without a pattern the message is the verdict that the caller reached. */
  getMessage(value: string | undefined, message: string | undefined, { regEx, isOptionalField = false }: Check = {}) {
    if (FieldCheck.isEmptyInputValue(value)) return isOptionalField ? undefined : 'Field Required';
    return regEx?.test(value!) ? undefined : message;
  },
};

const check =
  (regEx: RegExp, message: string, isOptionalField = false): Validator =>
  value =>
    FieldCheck.getMessage(value, message, { regEx, isOptionalField });

const date = check(RegExList.validDateYYYYMMDD, 'Enter correct date');

export const Validators = {
  vehicleModel: check(RegExList.vehicleModel, 'Input error', true),
  vehicleMake: check(RegExList.vehicleMake, 'Input error', true),
  vehicleYear(value: string | undefined): string | undefined {
    if (FieldCheck.isEmptyInputValue(value)) return undefined;
    const year = /^\d{4,}$/.test(value!) ? Number(value) : 0;
    return year > 1929 && year <= new Date().getFullYear() + 1 ? undefined : 'Invalid Year';
  },

  name: check(RegExList.name, "Use only letters, a dash ( - ) or apostrophe ( ' )", true),
  lastName: (isOptionalField: boolean) =>
    check(
      RegExList.lastName,
      "You may use letters and one space, plus a dash ( - ) or apostrophe ( ' )",
      isOptionalField,
    ),
  fullName: check(RegExList.lastName, "Use only letters, - or ' "),
  companyName: check(RegExList.companyName, "Use only letters, a dash ( - ) or apostrophe ( ' )"),
  freeTextInput: (isOptionalField: boolean) =>
    check(RegExList.freeTextRegEx, 'Use only letters, numbers, spaces and . / -', isOptionalField),
  description: check(RegExList.description, 'Special characters accepted: # - $ % & () _ : ;'),
  zip: check(RegExList.usZip, 'Please enter a five digit zip code'),
  usPhone: check(RegExList.usPhone, 'Please enter a valid phone number', true),
  validEmail: check(RegExList.email, 'Not a valid email address'),
  validAccountPIN: check(RegExList.accountPIN, 'Account PIN must be 6 digits', true),
  validAssociateNumber: check(RegExList.associateNumber, 'Associate number must be 6 digits'),
  validSsn: check(/^.{9}$/, 'Social security number must be 9 digits', true),

  /** For dates written YYYY-MM-DD. */
  date,
  notGreaterThanToday(value: string | undefined): string | undefined {
    const message = date(value);
    if (message) return message;
    const day = DateFormatter.parseToDate(value);
    if (!day) return 'Enter correct date';
    return DateFormatter.daysFromToday(day) > 0 ? 'Date should not be greater than today' : undefined;
  },
  /** For dates written MM/DD/YYYY; one that is still being typed is not judged. */
  datePickerMinMax(
    value: string | undefined,
    maxDate: string | undefined,
    maxErrorMessage: string,
    { minDate, minErrorMessage }: { minDate?: string; minErrorMessage?: string } = {},
  ): string | undefined {
    if (value?.length !== 10) return undefined;
    const day = DateFormatter.parseToDate(value);
    if (!day || !DateFormatter.isValidDate(value)) return 'Invalid Date';
    const [first, last] = [minDate, maxDate].map(DateFormatter.parseToDate);
    if (first && day < first) return minErrorMessage ?? `Date cannot be before ${minDate}`;
    return last && day > last ? maxErrorMessage : undefined;
  },

  intNumberOnly: (value: string | undefined, { optionalField = false } = {}) =>
    check(RegExList.onlyIntNumbers, 'Enter valid number', optionalField)(value),
  customizationAmount: (value: string | undefined, { optionalField = false } = {}) =>
    check(RegExList.onlyIntNumbers, 'Enter valid amount', optionalField)(value) ??
    (value?.trim() && Number(value) <= 3000 ? 'Customization amount must be over 3000' : undefined),

  /** Checks the age at which a driver was first licensed. */
  validAge:
    (dateOfBirth: string): Validator =>
    value => {
      if (dateOfBirth === '') return undefined;
      const birth = DateFormatter.parseToDate(dateOfBirth);
      const age = birth ? Math.floor(Math.abs(DateFormatter.daysFromToday(birth)) / 365) : 0;
      const licensed = Number(value);
      const isValid = Number.isInteger(licensed) && licensed > 15 && licensed <= age;
      return FieldCheck.getMessage(
        value,
        isValid ? undefined : 'Age first licensed must be more than 15 and less than your age',
      );
    },
};

/** The wording that the change of the e-mail address and the entry of a date of birth use. */
export const FormValidation = {
  validEmail: (value: string | undefined) =>
    /^[\w!#$%&'*+/=?`{|}~^-]+(?:\.[\w!#$%&'*+/=?`{|}~^-]+)*@(?:[a-zA-Z0-9-]+\.)+[a-zA-Z]{2,}$/.test(value ?? '')
      ? undefined
      : 'Please enter a valid email',
  validDate: (value: string | undefined) => (DateFormatter.isValidDate(value) ? undefined : 'Invalid date'),
};
