import { render, screen } from '@testing-library/react-native';
import { AutoClaimState } from '../auto_claim_state';
import { bookingAfter } from '../repair_services/models/booking';
import { RentalChoice, RepairChoice, type ServiceType } from '../repair_services/models/choices';
import { RepairShop } from '../repair_services/models/repair_shop';
import { ChosenShop, NextSteps } from './chosen_services';

const texts = {
  trouble: /could not be booked/,
  associate: /^Please work with your claims associate/,
  appointment: '1:30 p.m. on Monday 03/15/2021',
  shop: /^You've chosen to work with Dent & Co\./,
  rental: /^You’ve chosen to receive a rental car/,
  address: /7 Mill Road\s+Springfield, IL 62701$/,
};

const serviceProvider = RepairShop.fromJson({
  shopName: 'Dent & Co',
  primaryAddress: { addressLine1: '7 Mill Road', city: 'Springfield', state: 'IL', postalCode: '62701-1234' },
});

test.each<[ServiceType | undefined, boolean | undefined, boolean | undefined, string]>([
  [undefined, undefined, undefined, 'associate'],
  [undefined, false, true, 'associate'],
  [undefined, true, true, 'rental'],
  ['decideLater', false, true, 'associate'],
  ['decideLater', true, true, 'associate rental'],
  ['bastrynAuto', undefined, true, 'shop address'],
  ['driveIn', true, true, 'appointment shop rental address'],
  ['driveIn', true, false, 'trouble associate'],
])('choice %s, rental car %s, booked %s: %s', (type, isWanted, isBooked, expected) => {
  const appointment = { appointmentDate: '03/15/2021', appointmentTime: '1:30 p.m.' };
  const state = new AutoClaimState({
    repair: type && new RepairChoice({ type, serviceProvider, ...appointment }),
    rental: new RentalChoice({ isWanted }),
    booking:
      isBooked === undefined
        ? undefined
        : bookingAfter({ asked: ['driveIn'], outcome: isBooked ? 'accepted' : 'refused' }),
  });
  render(
    <>
      <NextSteps state={state} />
      <ChosenShop state={state} />
    </>,
  );
  const shown = Object.entries(texts).filter(([, text]) => screen.queryByText(text));
  expect(shown.map(([name]) => name).join(' ')).toBe(expected);
});
