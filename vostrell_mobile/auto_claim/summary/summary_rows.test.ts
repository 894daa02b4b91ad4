import type { SummaryRow } from '../../../vostrell_ui/sections/summary_rows';
import { AutoClaimData } from '../models/auto_claim_data';
import { contactRows, dateTimeRows } from './summary_rows';

const valuesOf = (rows: SummaryRow[]) => rows.map(({ value }) => value);

test.each([
  ['2021-03-15 00:05:00', '12:05 AM'],
  ['03/15/2021 15:05:00', '3:05 PM'],
  ['2021-03-15', undefined],
])('%s is shown with the time %s', (incidentDate, time) => {
  expect(valuesOf(dateTimeRows(new AutoClaimData({ incidentDate })))).toEqual(['March 15, 2021', time, 'Not sure']);
});

test.each([
  ['Work', [{ label: 'Work phone', value: '217-555-0101 ext. 4' }]],
  ['Mobile', [{ label: 'Mobile phone', value: '217-555-0101' }]],
  ['Fax', []],
])("the reporter's phone of the type %s", (type, rows) => {
  const phoneNumber = { number: '217-555-0101', type, phoneExtension: '4' };
  const all = contactRows(AutoClaimData.fromJson({ reporter: { phoneNumber } }));
  expect(all.filter(({ label }) => label.endsWith('phone'))).toMatchObject(rows);
});
