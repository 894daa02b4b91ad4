/*
 * Plays sequences of booking attempts through bookingAfter and checks what bookingTrouble then
 * tells the customer, or that it stays silent.
 */
import { type Booking, bookingAfter, bookingTrouble } from './booking';

/**
 * The empty list stands for taking all services back.
 */
const lists = { all: ['bastrynAuto', 'secondaryTow', 'rentalCar'], driveIn: ['driveIn'], none: [] } as const;

test.each([
  ['all refused, driveIn accepted', undefined],
  ['none refused', undefined],
  ['all refused, none unknown', undefined],
  [
    'all refused',
    /^The repair shop, tow and rental car you chose could not be booked\. Please call us at 1-800-555-0123/,
  ],
  [
    'driveIn accepted, all refused',
    /^Your latest choice of .* could not be booked\. Your previous booking of the drive-in still stands, unchanged\./,
  ],
  ['driveIn accepted, all refused, none refused', /^Your previous booking of the drive-in still stands/],
  ['driveIn unknown, all refused', /could not be booked\. Your previous booking of the drive-in may have gone through/],
  ['driveIn unknown', /^We didn't get a confirmation, but your booking of the drive-in may have gone through\./],
  ['driveIn accepted, none unknown', /canceling the drive-in may have gone through/],
])('after %s the customer reads %s', (tries, expected) => {
  let booking: Booking | undefined;
  // Feeding the result back in is what carries held services and doubt along: after 'driveIn
  // unknown, all refused' the drive-in is still only a maybe.
  for (const attempt of tries.split(', ')) {
    const [list, outcome] = attempt.split(' ') as [keyof typeof lists, Booking['outcome']];
    booking = bookingAfter({ asked: lists[list], outcome }, booking);
  }
  // An undefined expectation is passed on as it is and demands that there be no message.
  expect(bookingTrouble(booking)).toEqual(expected && expect.stringMatching(expected));
});
