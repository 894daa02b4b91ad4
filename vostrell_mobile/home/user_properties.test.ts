import { Util } from '../common/util';
import { Identity } from '../services/identity/identity';
import { logUserProperties } from './user_properties';

test('tells who the customer is, as far as that is known', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 14) });
  const properties = jest.spyOn(Util, 'fireAnalyticsUserProperty').mockReturnValue();
  const recorded = jest.spyOn(Util, 'fireUxcamUserProperty').mockReturnValue();
  const claims = { agreements: ['AUTO', 'PET', 'AUTO'].map(type => ({ product_type: type })) };
  logUserProperties(
    Identity.fromJson({
      user: { ecn: '1', gender: '', dateOfBirth: '15/05/1980' },
      tokens: { idt: `head.${btoa(JSON.stringify(claims))}.signature` },
    }),
  );
  expect(properties.mock.calls).toEqual([
    ['vl_user_age', '46'],
    ['vl_user_products', 'AUTO,PET'],
  ]);
  expect(recorded).toHaveBeenLastCalledWith('vl_user_products', 'AUTO, PET');
});
