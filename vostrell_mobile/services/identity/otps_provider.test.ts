/*
 * Checks how passcodes are requested and submitted, with the service's answers put in place of
 * `ApiProvider` calls. Each answer is queued just before the call that uses it, since a spy with
 * nothing queued runs the real method.
 */
import { ApiProvider } from '../client/api_provider';
import { MobileException } from '../client/exceptions';
import { OtpsProvider } from './otps_provider';

const post = jest.spyOn(ApiProvider, 'post');
const get = jest.spyOn(ApiProvider, 'get');

/**
 * The device name differs from this phone's, to show which of the two survives.
 */
const sent = { user: {}, device: { deviceToken: 'd1', deviceDetails: { deviceName: 'theirs' } }, id: 'p1' };

test('a passcode belongs to the device that asked for it', async () => {
  post.mockResolvedValueOnce(sent);
  const passCode = await OtpsProvider.generatePassCode({ contactType: 'email_address', ecn: 'e1' });
  expect(post.mock.lastCall?.[0].body).toMatchObject({
    otpType: 'VERIFY',
    code: null,
    user: { ecn: 'e1' },
    contactPoint: { type: 'email_address' },
    device: { deviceDetails: { deviceName: 'Test phone' } },
  });
  // The token comes from the answer, the device details from what was sent.
  expect(passCode).toMatchObject({
    id: 'p1',
    device: { deviceToken: 'd1', deviceDetails: { deviceName: 'Test phone' } },
  });
  // An answer without a device can't become a passcode, because that field is required.
  post.mockResolvedValueOnce({ id: 'p2' });
  await expect(OtpsProvider.generatePassCode({ contactType: 'email_address', ecn: 'e1' })).rejects.toThrow(TypeError);
});

test('a refused number or code is an answer', async () => {
  // The 401 resolves to a response that the caller can show, where `generatePassCode` would
  // reject.
  post.mockRejectedValueOnce(new MobileException(401, { message: 'Unknown number.' }));
  expect(await OtpsProvider.verifyPhoneNumber({ ecn: 'e1', number: '2175550142' })).toMatchObject({
    statusCode: 401,
    message: 'Unknown number.',
  });
  post.mockResolvedValueOnce(sent);
  expect(await OtpsProvider.verifyPhoneNumber({ ecn: 'e1', number: '2175550142' })).toMatchObject({
    statusCode: 200,
    passCode: { id: 'p1' },
  });

  get.mockRejectedValueOnce(new MobileException(401, {}));
  // A refusal leaves `key` an empty text, not undefined.
  expect(await OtpsProvider.submitPassCode({ code: '000000', id: 'p/1' })).toMatchObject({ statusCode: 401, key: '' });
  get.mockResolvedValueOnce({ key: 'k1' });
  expect(await OtpsProvider.submitPassCode({ code: '123456', id: 'p/1' })).toMatchObject({
    statusCode: 200,
    key: 'k1',
  });
  // The slash in the id is escaped, so 'p/1' stays one segment of the path. The typed code travels
  // in the header as the bearer token.
  expect(get.mock.lastCall?.[0]).toMatchObject({ path: 'otps/p%2F1', headers: { Authorization: 'Bearer 123456' } });
});
