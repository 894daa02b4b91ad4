import { useBloc, useBlocState } from '../../../base/bloc_react';
import { Argument } from '../../../base/routes';
import { LoadingSwitch } from '../../../vostrell_ui/notices/loading_switch';
import { breakable } from '../../../vostrell_ui/text/text';
import { useSignedInCustomer } from '../../services/signed_in_customer';
import { AccountSettingsBloc, reloadAccount } from '../account_settings_bloc';
import { Section } from '../section';
import { EditButton, SettingRow, SetupButton } from './setting_row';

export function ProfileSection() {
  const { user } = useSignedInCustomer();
  const { confirmed, hasFailed = false } = useBlocState(useBloc(AccountSettingsBloc));
  return (
    <Section title="Profile Information" icon="profile">
      <SettingRow caption="Username" text={user?.userName ?? ''}>
        <EditButton label="Update Username" opens={new Argument('/updateUsername', 'Update Username')} />
      </SettingRow>
      <SettingRow caption="Password" text={'*'.repeat(user?.password?.length ?? 0)}>
        <EditButton label="Update password" opens={new Argument('/updatePassword', 'Update Password')} />
      </SettingRow>
      <LoadingSwitch content={confirmed} hasFailed={hasFailed} onRetry={reloadAccount} placeholder={<AwaitedRows />}>
        {({ email, phoneNumber, pin }) => (
          <>
            <EmailRow email={email} />
            <MobileRow number={phoneNumber} />
            <PinRow pin={pin} />
          </>
        )}
      </LoadingSwitch>
    </Section>
  );
}

const AwaitedRows = () =>
  ['Email', 'Mobile phone', 'Account PIN'].map(caption => (
    <SettingRow key={caption} caption={caption} text="Retrieving data..." />
  ));

const EmailRow = ({ email }: { email?: string }) => (
  <SettingRow caption="Email" text={email ? breakable(email) : 'Unavailable'}>
    {!!email && (
      <EditButton
        label="Update email address"
        opens={new Argument('/updateEmailAddress', 'Update Email Address', email)}
      />
    )}
  </SettingRow>
);

function MobileRow({ number }: { number?: string }) {
  const opens = new Argument('/updateMobileNumber', 'Update Mobile Number', number || undefined);
  return (
    <SettingRow caption="Mobile phone" text={number || 'None provided'}>
      {number ? (
        <EditButton label="Update mobile number" opens={opens} />
      ) : (
        <SetupButton label="Setup mobile phone" opens={opens} />
      )}
    </SettingRow>
  );
}

function PinRow({ pin }: { pin?: string }) {
  const opens = new Argument('/updateAccountPin', 'Update Account Pin', pin);
  return (
    <SettingRow caption="Account PIN" text={pin ? '*'.repeat(pin.length) : 'No PIN created'}>
      {pin ? <EditButton label="Account PIN" opens={opens} /> : <SetupButton label="Setup account PIN" opens={opens} />}
    </SettingRow>
  );
}
