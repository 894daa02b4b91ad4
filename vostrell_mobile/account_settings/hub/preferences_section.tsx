import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { page } from '../../../base/navigator';
import { Argument } from '../../../base/routes';
import { Icon } from '../../../vostrell_ui/icons';
import { LoadingSwitch } from '../../../vostrell_ui/notices/loading_switch';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { accountPages } from '../pages';
import { PreferencesBloc, PreferencesLoadData } from '../preferences/preferences_bloc';
import type { PreferencesResponse } from '../preferences/preferences_response';
import { Section } from '../section';
import { EditButton, SettingRow, pageName } from './setting_row';

export function PreferencesSection() {
  const preferences = useBloc(PreferencesBloc);
  const state = useBlocState(preferences);
  if (state.data?.isEmpty) return null;
  return (
    <Section title="Preferences" icon="mail">
      <LoadingSwitch state={state} onRetry={() => preferences.submit(new PreferencesLoadData())}>
        {record => <Entries record={record} />}
      </LoadingSwitch>
    </Section>
  );
}

function Entries({ record: { insurance, financial, marketing, commercial } }: { record: PreferencesResponse }) {
  const business = 'Business Insurance Billing & Documents';
  return (
    <>
      {Boolean(insurance?.paperlessEligibleCount || financial?.paperlessEligibleCount) && (
        <View style={styles.invitation}>
          <Copy text="Go paperless!" fontWeight="600" role="heading" aria-level={3} />
          <Copy
            text="We'll send you an email when your bills, documents and financial statements are available online."
            fontSize={14}
          />
        </View>
      )}
      {insurance && (
        <Documents text="Insurance & Billing Documents" count={insurance.paperlessEligibleCount} isInsurance />
      )}
      {financial && (
        <Documents text="Retirement & investing" count={financial.paperlessEligibleCount} isInsurance={false} />
      )}
      {marketing.length > 0 && !financial && (
        <SettingRow text="Stay Informed">
          <EditButton
            label="Update marketing preferences"
            opens={page('misc', new Argument('/stayInformed', `${pageName} - Marketing Preferences`))}
          />
        </SettingRow>
      )}
      {commercial && (
        <SettingRow text={business}>
          <EditButton label={business} opens={page('misc', new Argument('/stayInformed', 'Settings'))} />
        </SettingRow>
      )}
    </>
  );
}

const Documents = ({ text, count, isInsurance }: { text: string; count: number; isInsurance: boolean }) => (
  <SettingRow text={text} note={count > 0 && <PaperlessCount count={count} />}>
    <EditButton
      label={`Update ${text} preferences`}
      opens={accountPages.pageOf('/changePreferences', {
        paperlessEligibleCount: count,
        isInsurance,
      })}
    />
  </SettingRow>
);

const PaperlessCount = ({ count }: { count: number }) => (
  <View style={styles.count}>
    <View role="img" accessible aria-label="Paperless">
      <Icon name="paperless" size={18} color={VLColors.greenDark} />
    </View>
    <Copy
      text={`${count} ${count === 1 ? 'account' : 'accounts'} available for paperless`}
      fontSize={14}
      color={VLColors.greenDark}
      style={styles.shrink}
    />
  </View>
);

const styles = StyleSheet.create({
  invitation: { gap: 4 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
});
