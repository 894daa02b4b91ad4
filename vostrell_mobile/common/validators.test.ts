import { RegExList } from './reg_ex_list';
import { FormValidation, Validators } from './validators';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 15, 16, 30) }));
afterEach(() => jest.useRealTimers());

type Validator = (value: string | undefined) => string | undefined;
const table: [string, Validator, valid: (string | undefined)[], refused: Record<string, string>][] = [
  [
    'zip',
    Validators.zip,
    ['12345', '12345-6789', '123456789'],
    { 1234: 'Please enter a five digit zip code', ' ': 'Field Required' },
  ],
  [
    'usPhone',
    Validators.usPhone,
    ['2125550147', '212-555-0147', '(212) 555-0147', '', undefined],
    { '112-555-0147': 'Please enter a valid phone number', '212-055-0147': 'Please enter a valid phone number' },
  ],
  [
    'validEmail',
    Validators.validEmail,
    ['jo@my-site.example', "o'b+x@a.b.example"],
    { 'jo@site': 'Not a valid email address' },
  ],
  [
    'name',
    Validators.name,
    ["O'Fallon-Smith", ''],
    { 'Ann Lee': "Use only letters, a dash ( - ) or apostrophe ( ' )" },
  ],
  ['lastName', Validators.lastName(false), ['Ann Lee'], { '': 'Field Required' }],
  [
    'optional lastName',
    Validators.lastName(true),
    ['', undefined],
    { a1: "You may use letters and one space, plus a dash ( - ) or apostrophe ( ' )" },
  ],
  [
    'companyName',
    Validators.companyName,
    ["A1 Cars & Co., (West)/O'Brien-Lee!"],
    { 'A;B': "Use only letters, a dash ( - ) or apostrophe ( ' )" },
  ],
  [
    'description',
    Validators.description,
    ['Hit a pole:\n$5 (front)?'],
    { 'a"b': 'Special characters accepted: # - $ % & () _ : ;' },
  ],
  [
    'vehicleYear',
    Validators.vehicleYear,
    ['1930', '2027', ' '],
    { 1929: 'Invalid Year', 2028: 'Invalid Year', '20x6': 'Invalid Year' },
  ],
  ['validAccountPIN', Validators.validAccountPIN, ['123456', ''], { 12345: 'Account PIN must be 6 digits' }],
  ['validSsn', Validators.validSsn, ['123456789', ''], { 12345678: 'Social security number must be 9 digits' }],
  ['intNumberOnly', Validators.intNumberOnly, ['12'], { '1.5': 'Enter valid number', '': 'Field Required' }],
  [
    'customizationAmount',
    Validators.customizationAmount,
    ['3001'],
    {
      3000: 'Customization amount must be over 3000',
      '4000.50': 'Enter valid amount',
      '4,000': 'Enter valid amount',
      '': 'Field Required',
    },
  ],
  [
    'notGreaterThanToday',
    Validators.notGreaterThanToday,
    ['2026-05-15', '2024-02-29'],
    {
      '2026-05-16': 'Date should not be greater than today',
      '2023-02-29': 'Enter correct date',
      soon: 'Enter correct date',
    },
  ],
  [
    'datePickerMinMax',
    value => Validators.datePickerMinMax(value, '06/14/2026', 'Too late', { minDate: '05/15/2026' }),
    ['05/15/2026', '06/14/2026', '06/15/202', undefined],
    { '05/14/2026': 'Date cannot be before 05/15/2026', '06/15/2026': 'Too late', '02/30/2026': 'Invalid Date' },
  ],
  [
    'validAge at 20',
    Validators.validAge('2006-05-15'),
    ['16', '20'],
    {
      15: 'Age first licensed must be more than 15 and less than your age',
      21: 'Age first licensed must be more than 15 and less than your age',
      young: 'Age first licensed must be more than 15 and less than your age',
      '': 'Field Required',
    },
  ],
  [
    'FormValidation.validEmail',
    FormValidation.validEmail,
    ['jo@my-site.example'],
    { 'jo@site.example!': 'Please enter a valid email', '': 'Please enter a valid email' },
  ],
  [
    'FormValidation.validDate',
    FormValidation.validDate,
    ['02/29/2024'],
    { '2/29/2024': 'Invalid date', abcdefghij: 'Invalid date' },
  ],
];

test.each(table)('%s', (_name, validator, valid, refused) => {
  expect(valid.filter(value => validator(value) !== undefined)).toEqual([]);
  expect(Object.fromEntries(Object.keys(refused).map(value => [value, validator(value)]))).toEqual(refused);
});

test.each([
  ['1 Main St, St. Louis, MO 63101', true],
  ["1 Main St, Apt 2, Coeur d'Alene, ID 83814", true],
  ['1 Main St, Winston-Salem, NC 27101', true],
  ['1 Main St, Cañon City, CO 81212', true],
  ['1 Main St, Springfield, IL', false],
  ['Springfield, IL 62701', false],
])('%s is a whole address: %s', (text, isWhole) => expect(RegExList.locationValidation.test(text)).toBe(isWhole));
