/*
 * Checks that a token's payload is read as UTF-8, and that a broken token gives undefined and a
 * log line without its content.
 */
import { decodeJWT } from './jwt';

const token = (payload: string) => `e30.${Buffer.from(payload).toString('base64url')}.x`;

test('reads the payload of a token, and logs nothing of a broken one', () => {
  const log = jest.spyOn(console, 'debug').mockImplementation();
  expect(decodeJWT(token('{"given_name":"Zoë","n":">>>???"}'))).toEqual({ given_name: 'Zoë', n: '>>>???' });
  for (const broken of [token('["secret"]'), token('secret'), 'secret.secret'])
    expect(decodeJWT(broken)).toBeUndefined();
  // In order: JSON that is no object, no JSON at all, and two parts instead of three.
  expect(log.mock.calls).toEqual([['Invalid JWT format'], ['Invalid JWT format'], ['Invalid JWT length']]);
});
