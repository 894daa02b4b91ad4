import { BlocProvider } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { Identity } from '../services/identity/identity';
import { ProfileInfoBloc } from './profile_info_bloc';
import { UpdatePassword } from './update_password';

interface AccountSettingsRoutes {
  '/updatePassword': Route<'misc', Identity | undefined>;
}
declare module '../../base/routes' {
  interface Routes extends AccountSettingsRoutes {}
}

export const accountSettingsRoutes: RouteTables<AccountSettingsRoutes> = {
  misc: {
    '/updatePassword': identity => (
      <BlocProvider holders={[[ProfileInfoBloc, () => new ProfileInfoBloc()]]}>
        <UpdatePassword identity={identity} />
      </BlocProvider>
    ),
  },
};
