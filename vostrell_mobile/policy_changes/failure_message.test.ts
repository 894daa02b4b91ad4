import { MobileException, systemBody } from '../services/client/exceptions';
import { changeFailureMessage } from './failure_message';

test.each([
  [new MobileException(400, { policyManagementPopUpMessage: 'Call your agent.', message: 'No.' }), 'Call your agent.'],
  [new MobileException(400, { policyManagementPopUpMessage: ' ', message: 'No.' }), 'No.'],
  [new MobileException(400, { message: 7 }), 'Fixed.'],
  [new MobileException(500, { message: 'The rating failed.' }), 'Fixed.'],
  [new MobileException(408, systemBody('timeout')), 'Fixed.'],
  [new TypeError('expected a number'), 'Fixed.'],
])('failure %# reads as it should', (error, text) => expect(changeFailureMessage(error, 'Fixed.')).toBe(text));
