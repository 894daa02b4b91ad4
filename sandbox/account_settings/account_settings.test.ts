/** @jest-environment node */
import { AccountSettingsDataProvider } from '../../vostrell_mobile/account_settings/account_settings_data_provider';
import { Preference } from '../../vostrell_mobile/account_settings/preferences/preferences_response';
import { nulls, sent, signIn } from '../../vostrell_mobile/services/test_sandbox';

const { fetchAccountInfo, fetchPreferences, updateAccountPin, updatePreferences } = AccountSettingsDataProvider;
const ecn = '40718825';

test('preferences are merged by identifier, all or nothing', async () => {
  await signIn();
  const before = await fetchPreferences(ecn);
  const bill = before.insurance!.billingAgreements[1].preference('paperlessBill')!.copyWith({ elected: true });

  // One known and one unknown preference go together. The 404 has to leave the known one unchanged
  // as well, which the comparison with the earlier state shows.
  await expect(updatePreferences(ecn, [bill, new Preference({ id: 'unknown' })])).rejects.toMatchObject({
    statusCode: 404,
  });
  // Fields that were not given are sent as null.
  expect(sent().body[1]).toEqual({
    id: 'unknown',
    ...nulls('type category name description elected modifiable contactPoint'),
  });
  expect(await fetchPreferences(ecn)).toEqual(before);

  // The same change goes through on its own, and only for the second billing agreement, the one at
  // index 1.
  await updatePreferences(ecn, [bill]);
  const { insurance, marketing } = await fetchPreferences(ecn);
  expect(insurance!.billingAgreements.map(account => account.preference('paperlessBill')?.elected)).toEqual([
    false,
    true,
  ]);
  expect(marketing).toEqual(before.marketing);
});

test('a PIN is never given out, and only its owner sets it', async () => {
  const { user: other } = (await signIn('danielreyes')).identity!;
  // The later sign-in is the current one from here on, so the first user's guid now belongs to
  // somebody else and is answered with 403.
  const { user, tokens } = (await signIn()).identity!;
  const account = { guid: user!.guid, idToken: tokens!.idToken };
  await expect(updateAccountPin({ guid: other!.guid }, '123456')).rejects.toMatchObject({ statusCode: 403 });

  await updateAccountPin(account, '123456');
  // The account has no username here, which goes out as null; the ID token travels in a header.
  expect(sent()).toMatchObject({
    body: { username: null, pin: '123456' },
    headers: { 'x-vl-identifier': account.idToken },
  });
  // Even the owner gets asterisks back, so reading cannot confirm the new digits; the request
  // above does.
  expect((await fetchAccountInfo(account)).pin).toBe('******');
});
