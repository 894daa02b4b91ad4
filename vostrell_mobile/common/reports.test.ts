import { appHolders } from '../../base/bloc_react';
import { analytics } from '../../platform/outside_services/analytics';
import { AuthBloc, UserLoggedIn } from '../services/auth_bloc';
import { ApiProvider } from '../services/client/api_provider';
import { Identity } from '../services/identity/identity';
import { User } from '../services/identity/user';
import { CtmEventRequest } from '../telemetry/ctm_events_bloc';
import { telemetryHolders } from '../telemetry/holders';
import { Reports, logAnalyticsEvent } from './reports';

const settled = () => new Promise(resolve => setTimeout(resolve));

test('analytics gets the names that its reports know', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  Reports.fireAnalyticsEvent('Claims Auto FNOL _ Summary', { parameters: { page: 'Summary' } });
  Reports.fireAnalyticsEvent('view_id_card', { parameters: { type: 'auto' }, reCaseName: false });
  Reports.fireAnalyticsEvent(`${'a'.repeat(20)} ${'b'.repeat(19)}`);
  Reports.fireAnalyticsEvent(`${'a'.repeat(20)} ${'b'.repeat(20)}`);
  logAnalyticsEvent('Member not found , return to Sign Up*');
  logAnalyticsEvent('Selected Edit Automatic Payment Bank account');
  await settled();
  expect(logEvent.mock.calls).toEqual([
    ['claims_auto_fnol_summary', { page: 'Summary' }],
    ['view_id_card', { type: 'auto' }],
    [`${'a'.repeat(20)}_${'b'.repeat(19)}`, undefined],
    [`${'a'.repeat(20)}_${'b'.repeat(18)}`, undefined],
    ['Member not found , return to Sign Up*', undefined],
    ['Selected Edit Automatic Payment Bank ac', undefined],
  ]);
});

test('a report that fails does not stop the next', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockRejectedValueOnce(new Error('refused'));
  jest.spyOn(console, 'error').mockImplementation();
  logAnalyticsEvent('first');
  logAnalyticsEvent('second');
  await settled();
  expect(logEvent).toHaveBeenLastCalledWith('second', undefined);
});

test('a business event carries the signed-in customer', async () => {
  appHolders.provide([[AuthBloc, () => new AuthBloc()], ...telemetryHolders]);
  const post = jest.spyOn(ApiProvider, 'post').mockResolvedValue({});
  const request = new CtmEventRequest({ agreementNumber: '92A1', ctmEventType: 'SUCCESSFUL_POLICY_CHANGE' });
  Reports.submitCtmEvent(request);
  appHolders.find(AuthBloc).add(new UserLoggedIn(new Identity({ user: new User({ ecn: '0042' }) })));
  await settled();
  Reports.submitCtmEvent(request);
  await settled();
  const bodies = post.mock.calls.map(([{ body }]) => JSON.stringify(body));
  const withEcn = (ecn: string) =>
    `{"ecn":${ecn},"agreementNumber":"92A1","ctmEventType":"SUCCESSFUL_POLICY_CHANGE","actionCaptured":null,"confirmationNumber":null}`;
  expect(bodies).toEqual([withEcn('null'), withEcn('"0042"')]);
});
