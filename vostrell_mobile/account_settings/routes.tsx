import type { ReactElement } from 'react';
import { BlocProvider, type Provided } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { Identity } from '../services/identity/identity';
import { AccountSettingsBloc } from './account_settings_bloc';
import { ContactUs } from './contact_us';
import { AccountSettings } from './hub/account_settings';
import { DeviceSettingsBloc, LoadDeviceSettings } from './hub/device_settings_bloc';
import { ChangePreferences, type UpdatePreferencesArguments } from './preferences/change_preferences';
import { PreferencesBloc } from './preferences/preferences_bloc';
import { StayInformed } from './preferences/stay_informed';
import { UpdateAccountPin } from './profile/update_account_pin';
import { UpdateEmailAddress } from './profile/update_email_address';
import { UpdateMobileNumber } from './profile/update_mobile_number';
import { UpdatePassword } from './profile/update_password';
import { UpdateUsername } from './profile/update_username';
import { ProfileInfoBloc } from './profile_info_bloc';

interface AccountSettingsRoutes {
  '/accountSettings': Route<'misc'>;
  '/updateUsername': Route<'misc'>;
  '/updatePassword': Route<'misc', Identity | undefined>;
  /** These three take what is on file. */
  '/updateEmailAddress': Route<'misc', string>;
  '/updateMobileNumber': Route<'misc', string | undefined>;
  '/updateAccountPin': Route<'misc', string | undefined>;
  '/changePreferences': Route<'misc', UpdatePreferencesArguments>;
  '/stayInformed': Route<'misc'>;
  '/contactUs': Route<'misc'>;
}
declare module '../../base/routes' {
  interface Routes extends AccountSettingsRoutes {}
}

const withProfileInfo = (page: ReactElement) => (
  <BlocProvider holders={[[ProfileInfoBloc, () => new ProfileInfoBloc()]]}>{page}</BlocProvider>
);

export const accountSettingsRoutes: RouteTables<AccountSettingsRoutes> = {
  misc: {
    '/accountSettings': () => (
      <BlocProvider holders={[[DeviceSettingsBloc, () => new DeviceSettingsBloc().add(new LoadDeviceSettings())]]}>
        <AccountSettings />
      </BlocProvider>
    ),
    '/updateUsername': () => withProfileInfo(<UpdateUsername />),
    '/updatePassword': identity => withProfileInfo(<UpdatePassword identity={identity} />),
    '/updateEmailAddress': email => withProfileInfo(<UpdateEmailAddress onFile={email} />),
    '/updateMobileNumber': number => withProfileInfo(<UpdateMobileNumber onFile={number} />),
    '/updateAccountPin': pin => withProfileInfo(<UpdateAccountPin onFile={pin} />),
    '/changePreferences': mode => <ChangePreferences {...mode} />,
    '/stayInformed': () => <StayInformed />,
    '/contactUs': () => <ContactUs />,
  },
};

export const accountSettingsHolders: Provided = [
  [AccountSettingsBloc, () => new AccountSettingsBloc()],
  [PreferencesBloc, () => new PreferencesBloc()],
];
