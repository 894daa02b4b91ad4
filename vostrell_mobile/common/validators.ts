import { DateFormatter } from '../../base/date_formatter';

/** Gives the words of what is wrong with an entry. The field asks about none that is blank; that is its `isRequired`. */
export type Validator = (entry: string) => string | undefined;

const satisfying =
  (isValid: (entry: string) => boolean, message: string): Validator =>
  entry =>
    isValid(entry) ? undefined : message;

export const matching = (pattern: RegExp, message: string) => satisfying(entry => pattern.test(entry), message);

export const usPhonePattern = /^\(?[2-9]\d{2}\)?[- ]?[2-9]\d{2}[- ]?\d{4}$/;
const namePattern = /^[a-zA-Z.' -]*$/;
const emailPattern = /^[\w!#$%&'*+/=?`{|}~^-]+(?:\.[\w!#$%&'*+/=?`{|}~^-]+)*@(?:[a-zA-Z0-9-]+\.)+[a-zA-Z]{2,}$/;

const isModelYear = (year: string) =>
  /^\d{4,}$/.test(year) && Number(year) > 1929 && Number(year) <= new Date().getFullYear() + 1;

const wholeAmount = matching(/^\d+$/, 'Enter valid amount');
const over3000 = satisfying(amount => Number(amount) > 3000, 'Customization amount must be over 3000');

/** Dates are written MM/DD/YYYY. */
export const Validators = {
  name: matching(namePattern, "You may use letters and one space, plus a dash ( - ) or apostrophe ( ' )"),
  driverName: matching(namePattern, "Use only letters, - or ' "),
  oneWordName: matching(/^[a-zA-Z.'-]*$/, "Use only letters, a dash ( - ) or apostrophe ( ' )"),
  companyName: matching(/^[a-zA-Z0-9!&,.'()/ -]*$/, "Use only letters, a dash ( - ) or apostrophe ( ' )"),
  freeText: matching(/^[a-zA-Z0-9./ -]*$/, 'Use only letters, numbers, spaces and . / -'),
  description: matching(/^[a-zA-Z0-9#,.'$%&()_:;?\n -]*$/, 'Special characters accepted: # - $ % & () _ : ;'),

  zip: matching(/^\d{5}(-?\d{4})?$/, 'Please enter a five digit zip code'),
  usPhone: matching(usPhonePattern, 'Please enter a valid phone number'),
  email: matching(emailPattern, 'Please enter a valid email'),

  accountPin: matching(/^\d{6}$/, 'Account PIN must be 6 digits'),
  associateNumber: matching(/^\d{6}$/, 'Associate number must be 6 digits'),
  socialSecurityNumber: matching(/^.{9}$/, 'Social security number must be 9 digits'),
  wholeNumber: matching(/^\d+$/, 'Enter valid number'),

  vehicleYear: satisfying(isModelYear, 'Invalid Year'),
  vehicleMake: matching(/^[a-zA-Z -]*$/, 'Input error'),
  vehicleModel: matching(/^[a-zA-Z0-9/ -]*$/, 'Input error'),
  customizationAmount: entry => wholeAmount(entry) ?? over3000(entry),

  date: entry => (DateFormatter.isValidDate(entry) ? undefined : 'Invalid date'),
  dateUpToToday(entry) {
    if (!DateFormatter.isValidDate(entry)) return 'Enter correct date';
    const isLater = DateFormatter.daysFromToday(DateFormatter.parseToDate(entry)!) > 0;
    return isLater ? 'Date should not be greater than today' : undefined;
  },
} satisfies Record<string, Validator>;

export const effectiveDateBetween =
  (earliest: string, latest: string): Validator =>
  entry => {
    if (!DateFormatter.isValidDate(entry)) return 'Invalid Date';
    const [day, first, last] = [entry, earliest, latest].map(DateFormatter.parseToDate);
    if (first && day! < first) return `Effective date cannot be before ${earliest}`;
    return last && day! > last ? `Effective date cannot be after ${latest}` : undefined;
  };

export function ageFirstLicensed(dateOfBirth: string): Validator {
  if (dateOfBirth === '') return () => undefined;
  const birth = DateFormatter.parseToDate(dateOfBirth);
  const age = birth ? Math.floor(Math.abs(DateFormatter.daysFromToday(birth)) / 365) : 0;
  const isPossible = (licensed: number) => Number.isInteger(licensed) && licensed > 15 && licensed <= age;
  return satisfying(
    entry => isPossible(Number(entry)),
    'Age first licensed must be more than 15 and less than your age',
  );
}
