/*
 * Shows the customer's username, password, email, mobile phone and PIN as setting rows. The first
 * two come from the signed-in customer and are drawn at once, while the other three wait for the
 * state of AccountSettingsBloc behind a LoadingSwitch, which gets AwaitedRows as its placeholder
 * and reloadAccount for a retry. The button of a row opens a page of accountPages, and the email,
 * phone and PIN rows hand that page the value they show.
 */
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { LoadingSwitch } from '../../../vostrell_ui/notices/loading_switch';
import { breakable } from '../../../vostrell_ui/text/text';
import { useSignedInCustomer } from '../../services/signed_in_customer';
import { AccountSettingsBloc, reloadAccount } from '../account_settings_bloc';
import { accountPages } from '../pages';
import { Section } from '../section';
import { EditButton, SettingRow, SetupButton } from './setting_row';

export function ProfileSection() {
  // Without a user the username falls back to an empty text and the password to no asterisks, so
  // both rows still stand.
  const { user } = useSignedInCustomer();
  const { confirmed, hasFailed } = useBlocState(useBloc(AccountSettingsBloc));
  return (
    <Section title="Profile Information" icon="profile">
      <SettingRow caption="Username" text={user?.userName ?? ''}>
        <EditButton label="Update Username" opens={accountPages.pageOf('/updateUsername')} />
      </SettingRow>
      <SettingRow caption="Password" text={'*'.repeat(user?.password?.length ?? 0)}>
        <EditButton label="Update password" opens={accountPages.pageOf('/updatePassword')} />
      </SettingRow>
      <LoadingSwitch state={{ data: confirmed, hasFailed }} onRetry={reloadAccount} placeholder={<AwaitedRows />}>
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

/**
 * The captions repeat those of EmailRow, MobileRow and PinRow in the same order, so rows don't
 * jump when the data arrives. They serve as keys too and must stay distinct.
 */
const AwaitedRows = () =>
  ['Email', 'Mobile phone', 'Account PIN'].map(caption => (
    <SettingRow key={caption} caption={caption} text="Retrieving data..." />
  ));

/**
 * A missing and an empty address both read "Unavailable" and get no button. The `!!` turns an
 * empty string into false, which React skips; the bare string would become a text child of a View.
 */
const EmailRow = ({ email }: { email?: string }) => (
  <SettingRow caption="Email" text={email ? breakable(email) : 'Unavailable'}>
    {!!email && <EditButton label="Update email address" opens={accountPages.pageOf('/updateEmailAddress', email)} />}
  </SettingRow>
);

function MobileRow({ number }: { number?: string }) {
  // An empty number becomes undefined, so the page gets either a real number or nothing.
  const opens = accountPages.pageOf('/updateMobileNumber', number || undefined);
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
  // Unlike the mobile number, an empty PIN goes to the page as it is, although the row treats it
  // as no PIN and offers the setup.
  const opens = accountPages.pageOf('/updateAccountPin', pin);
  return (
    <SettingRow caption="Account PIN" text={pin ? '*'.repeat(pin.length) : 'No PIN created'}>
      {pin ? <EditButton label="Account PIN" opens={opens} /> : <SetupButton label="Setup account PIN" opens={opens} />}
    </SettingRow>
  );
}
