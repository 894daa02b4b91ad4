import { type Validator, Validators, ageFirstLicensed, effectiveDateBetween } from './validators';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 15, 16, 30) }));
afterEach(() => jest.useRealTimers());

const table: [string, Validator, valid: string[], refused: Record<string, string>][] = [
  ['zip', Validators.zip, ['12345', '12345-6789', '123456789'], { 1234: 'Please enter a five digit zip code' }],
  [
    'usPhone',
    Validators.usPhone,
    ['2125550147', '212-555-0147', '(212) 555-0147'],
    { '112-555-0147': 'Please enter a valid phone number', '212-055-0147': 'Please enter a valid phone number' },
  ],
  [
    'email',
    Validators.email,
    ['jo@my-site.example', "o'b+x@a.b.example"],
    {
      'jo@site': 'Please enter a valid email',
      'jo@site.example!': 'Please enter a valid email',
      'amelia@example.com, hart': 'Please enter a valid email',
    },
  ],
  [
    'oneWordName',
    Validators.oneWordName,
    ["O'Fallon-Smith"],
    { 'Ann Lee': "Use only letters, a dash ( - ) or apostrophe ( ' )" },
  ],
  [
    'name',
    Validators.name,
    ['Ann Lee'],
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
    ['1930', '2027'],
    { 1929: 'Invalid Year', 2028: 'Invalid Year', '20x6': 'Invalid Year' },
  ],
  ['accountPin', Validators.accountPin, ['123456'], { 12345: 'Account PIN must be 6 digits' }],
  [
    'socialSecurityNumber',
    Validators.socialSecurityNumber,
    ['123456789'],
    { 12345678: 'Social security number must be 9 digits' },
  ],
  ['wholeNumber', Validators.wholeNumber, ['12'], { '1.5': 'Enter valid number' }],
  [
    'customizationAmount',
    Validators.customizationAmount,
    ['3001'],
    {
      3000: 'Customization amount must be over 3000',
      '4000.50': 'Enter valid amount',
      '4,000': 'Enter valid amount',
    },
  ],
  [
    'dateUpToToday',
    Validators.dateUpToToday,
    ['05/15/2026', '02/29/2024'],
    {
      '05/16/2026': 'Date should not be greater than today',
      '02/29/2023': 'Enter correct date',
      soon: 'Enter correct date',
    },
  ],
  [
    'effectiveDateBetween',
    effectiveDateBetween('05/15/2026', '06/14/2026'),
    ['05/15/2026', '06/14/2026'],
    {
      '05/14/2026': 'Effective date cannot be before 05/15/2026',
      '06/15/2026': 'Effective date cannot be after 06/14/2026',
      '06/15/202': 'Invalid Date',
      '02/30/2026': 'Invalid Date',
    },
  ],
  [
    'ageFirstLicensed at 20',
    ageFirstLicensed('2006-05-15'),
    ['16', '20'],
    {
      15: 'Age first licensed must be more than 15 and less than your age',
      21: 'Age first licensed must be more than 15 and less than your age',
      young: 'Age first licensed must be more than 15 and less than your age',
    },
  ],
  ['date', Validators.date, ['02/29/2024'], { '2/29/2024': 'Invalid date', abcdefghij: 'Invalid date' }],
];

test.each(table)('%s', (_name, validator, valid, refused) => {
  expect(valid.filter(value => validator(value) !== undefined)).toEqual([]);
  expect(Object.fromEntries(Object.keys(refused).map(value => [value, validator(value)]))).toEqual(refused);
});
