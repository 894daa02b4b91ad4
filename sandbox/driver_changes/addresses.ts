/** Where the sample drivers of California work. */
export const employerAddress = {
  addressLine1: '455 Capitol Mall',
  city: 'Sacramento',
  state: 'CA',
  postalCode: '958144405',
};

const candidate = (score: number, streetAddress: string, unit?: string) => ({
  score,
  address: [streetAddress, unit, 'Sacramento', 'California', '95814'].filter(Boolean).join(', '),
  attributes: { streetAddress, city: 'Sacramento', state: 'California', zipCode: '95814' },
});

/** None in "Nowhere", an exact one for the employer on file, and five near ones for any other address. */
export function candidatesFor(address: string) {
  if (/nowhere/i.test(address)) return [];
  if (address.startsWith(employerAddress.addressLine1)) return [candidate(100, employerAddress.addressLine1)];
  return [
    candidate(97.5, '1020 N Street'),
    candidate(94, '1020 N Street', 'Suite 210'),
    candidate(88.2, '1020 O Street'),
    candidate(81, '1200 N Street'),
    candidate(76.4, '120 N Street'),
  ];
}
