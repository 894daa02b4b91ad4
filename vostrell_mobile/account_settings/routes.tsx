import { BlocProvider } from '../../base/bloc_react';
import type { RouteTables } from '../../base/navigator';
import type { Identity } from '../services/identity/identity';
import { ProfileInfoBloc } from './profile_info_bloc';
import { UpdatePassword } from './update_password';

export const accountSettingsRoutes: RouteTables = {
  misc: {
    '/updatePassword': (identity?: Identity) => (
      <BlocProvider holders={[[ProfileInfoBloc, () => new ProfileInfoBloc()]]}>
        <UpdatePassword identity={identity} />
      </BlocProvider>
    ),
  },
};
