import { type ReactElement, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBloc, useBlocListener, useBlocState } from '../../base/bloc_react';
import { useBackGuard } from '../../base/navigator';
import type { SwitcherColors } from '../../vostrell_ui/context_switcher';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { DarkPage } from '../../vostrell_ui/frame/dark_page';
import { VLOrientedSafeArea } from '../../vostrell_ui/frame/oriented_safe_area';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { AccountSettingsBloc, AccountSettingsLoadData } from '../account_settings/account_settings_bloc';
import { BillingBloc, loadAccounts } from '../billing/billing_bloc';
import { SoftLockPaymentManager } from '../billing/enter_method/soft_lock_payment_manager';
import { countWarnedPolicies } from '../billing/see_bills/bill_status';
import { BillingScrollCollection } from '../billing/see_bills/billing_scroll_collection';
import { loadClaims } from '../claims/claims_bloc';
import { ClaimsScrollCollection } from '../claims/collection/claims_scroll_collection';
import { ContextBloc, SwitchContext } from '../common/collections/context_bloc';
import { colorAlong } from '../common/pager/blend';
import { type PageController, usePage, usePageController, usePagePosition } from '../common/pager/page_controller';
import { Pager, endlessStart } from '../common/pager/pager';
import { PolicyScrollCollection } from '../policies/policy_scroll_collection';
import { RsaLaunch } from '../roadside/entry/rsa_launch';
import { AuthBloc } from '../services/auth_bloc';
import { PoliciesBloc, PoliciesLoadData } from '../services/policies/policies_bloc';
import { signedInCustomer } from '../services/signed_in_customer';
import { HomeHeader } from './home_header';
import { TitleStrip } from './title_strip';
import { logUserProperties } from './user_properties';

interface Collection {
  title: string;
  colors: SwitcherColors;
  page: ReactElement;
}
const collections: readonly Collection[] = [
  {
    title: 'Claims',
    colors: { activeColor: VLColors.teal, inactiveColor: VLColors.tealDark },
    page: <ClaimsScrollCollection roadsideButton={<RsaLaunch collection="Claims" />} />,
  },
  {
    title: 'Policies',
    colors: { activeColor: VLColors.blue, inactiveColor: VLColors.blueDark },
    page: <PolicyScrollCollection />,
  },
  {
    title: 'Bills',
    colors: { activeColor: VLColors.green, inactiveColor: VLColors.greenDark },
    page: <BillingScrollCollection />,
  },
];
const titles = collections.map(({ title }) => title);
const pages = collections.map(({ page }) => page);
const backdrops = [...collections, collections[0]].map(({ colors }) => colors.inactiveColor);

/** The signed-in home: the customer's claims, policies and bills side by side, without end. */
export function HomePage() {
  const controller = usePageController(endlessStart + titles.indexOf('Policies'));
  const { colors } = collections[usePage(controller) % collections.length];
  const { data, hasFailed } = useBlocState(useBloc(PoliciesBloc));
  const warned = useBlocState(useBloc(BillingBloc), ({ data }) => countWarnedPolicies(data));
  useFirstLoad();
  useBackGuard(mayExit);
  return (
    <DarkPage>
      <Backdrop controller={controller}>
        <HomeHeader colors={colors} />
        <View style={styles.titles}>
          {data?.isRetirementPlanOnly && <Copy text="Accounts" fontSize={27} fontWeight="300" role="heading" />}
          {(hasFailed || data?.isRetirementPlanOnly === false) && (
            <TitleStrip controller={controller} titles={titles} counts={{ Bills: warned }} />
          )}
        </View>
        {data?.isRetirementPlanOnly ? (
          <PolicyScrollCollection />
        ) : (
          <Pager controller={controller} pages={pages} endless />
        )}
      </Backdrop>
    </DarkPage>
  );
}

const mayExit = () =>
  showAlert({ message: 'Are you sure you want to exit?', cancelText: 'Cancel', confirmText: 'YES' });

/** Begins with the customer's personal business, and follows what the service says about whose business there is. */
function useFirstLoad() {
  const auth = useBloc(AuthBloc);
  const account = useBloc(AccountSettingsBloc);
  const policies = useBloc(PoliciesBloc);
  const business = useBloc(ContextBloc);
  useEffect(() => {
    const { ecn, idToken } = signedInCustomer();
    business.add(new SwitchContext('personal'));
    account.add(new AccountSettingsLoadData());
    policies.add(new PoliciesLoadData(ecn, undefined, idToken));
    loadAccounts();
    void SoftLockPaymentManager.forgetExpiredLock(ecn);
    loadClaims();
    if (auth.state.identity) logUserProperties(auth.state.identity);
  }, [auth, account, policies, business]);
  useBlocListener(
    policies,
    ({ data }) => {
      if (data?.userType && data.userType !== 'combo') business.add(new SwitchContext(data.userType));
    },
    { covered: true },
  );
}

/** Takes the colour of the collection in view, and blends while the customer swipes. */
function Backdrop({ controller, children }: { controller: PageController; children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <VLOrientedSafeArea color={colorAlong(backdrops, usePagePosition(controller) % collections.length)}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>{children}</View>
    </VLOrientedSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  titles: { height: 60, alignItems: 'center', justifyContent: 'center' },
});
