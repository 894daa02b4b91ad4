import { act, render } from '@testing-library/react-native';
import { BlocProvider, appHolders } from '../../base/bloc_react';
import { remoteConfig } from '../../platform/outside_services/remote_config';
import { ContextBloc } from '../common/collections/context_bloc';
import { AuthBloc, UserRegistered } from '../services/auth_bloc';
import { Identity } from '../services/identity/identity';
import { User } from '../services/identity/user';
import { PoliciesBloc } from '../services/policies/policies_bloc';
import {
  ManagePolicyReorderStorage,
  PolicyPosition,
  PolicyReorderUserPreference,
} from '../services/policies/saved_policy_order';
import { PolicyScrollCollection } from './policy_scroll_collection';

test.each([
  ['on', '{"isEnabled":true}', 1],
  ['not known', '', 1],
  ['damaged', '{"isEnabled":', 1],
  ['off', '{"isEnabled":false}', 0],
])('while reordering is %s, %j, the order that a customer chose stays or goes', async (_, configuration, kept) => {
  jest.spyOn(remoteConfig, 'getString').mockReturnValue(configuration);
  const preferredList = [new PolicyPosition({ reference: 'A1', order: 1 })];
  await ManagePolicyReorderStorage.savePreferredList(new PolicyReorderUserPreference({ userEcn: 'e1', preferredList }));
  const auth = new AuthBloc().add(new UserRegistered(new Identity({ user: new User({ ecn: 'e1' }) })));
  appHolders.provide([[AuthBloc, auth]]);
  await act(async () => {});

  render(
    <BlocProvider
      holders={[
        [PoliciesBloc, new PoliciesBloc()],
        [ContextBloc, new ContextBloc()],
      ]}
    >
      <PolicyScrollCollection />
    </BlocProvider>,
  );
  await act(() => new Promise(resolve => setTimeout(resolve)));
  expect(await ManagePolicyReorderStorage.getUserPreferredList('e1')).toHaveLength(kept);
});
