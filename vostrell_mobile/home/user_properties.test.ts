import { Reports } from '../common/reports';
import { Identity } from '../services/identity/identity';
import { logUserProperties } from './user_properties';

test('tells who the customer is, as far as that is known', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 14) });
  const properties = jest.spyOn(Reports, 'fireAnalyticsUserProperty').mockReturnValue();
  const recorded = jest.spyOn(Reports, 'fireUxcamUserProperty').mockReturnValue();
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

test.each(['05/15/1980', '31/02/1980', '15/05/80', '1980-05-15'])('%s gives no age', dateOfBirth => {
  const properties = jest.spyOn(Reports, 'fireAnalyticsUserProperty').mockClear();
  logUserProperties(Identity.fromJson({ user: { dateOfBirth }, tokens: { idt: `head.${btoa('{}')}.signature` } }));
  expect(properties).not.toHaveBeenCalled();
});
