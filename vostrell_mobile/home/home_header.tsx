import { Animated, StyleSheet, View } from 'react-native';
import { appHolders, useBloc, useBlocState } from '../../base/bloc_react';
import { FadingButton } from '../../vostrell_ui/buttons/fading_button';
import { ContextSwitcher, type SwitcherColors } from '../../vostrell_ui/context_switcher';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { Icon, type IconName } from '../../vostrell_ui/icons';
import { useMotion } from '../../vostrell_ui/motion';
import { Copy } from '../../vostrell_ui/text/text';
import { AccountSettingsBloc, DistrustRecord } from '../account_settings/account_settings_bloc';
import { accountPages } from '../account_settings/pages';
import { ContextBloc, SwitchContext } from '../common/collections/context_bloc';
import { PoliciesBloc } from '../services/policies/policies_bloc';
import { endSession } from '../services/session';

function openProfile() {
  appHolders.find(AccountSettingsBloc).add(new DistrustRecord());
  accountPages.open('/accountSettings');
}

async function logOut() {
  const isSure = await showAlert({
    message: 'Are you sure you want to logout?',
    cancelText: 'Cancel',
    confirmText: 'Log Out',
  });
  if (isSure) await endSession();
}

export const HomeHeader = ({ colors }: { colors: SwitcherColors }) => (
  <View style={styles.header}>
    <HeaderButton icon="profile" caption="Profile" onPressed={openProfile} />
    <BusinessSwitch colors={colors} />
    <HeaderButton icon="logout" caption="Logout" onPressed={logOut} />
  </View>
);

/** For customers who have both personal and commercial policies. */
function BusinessSwitch({ colors }: { colors: SwitcherColors }) {
  const data = useBlocState(useBloc(PoliciesBloc), state => state.data);
  const business = useBloc(ContextBloc);
  const { context } = useBlocState(business);
  const isShown = data !== undefined && data.userType !== 'personal' && data.userType !== 'commercial';
  const opacity = useMotion(isShown ? 1 : 0, 300);
  if (!isShown) return null;
  return (
    <Animated.View style={{ opacity }}>
      <ContextSwitcher
        firstLabel="Personal"
        secondLabel="Commercial"
        selected={context === 'personal' ? 'Personal' : 'Commercial'}
        {...colors}
        onChanged={label => business.add(new SwitchContext(label === 'Personal' ? 'personal' : 'commercial'))}
      />
    </Animated.View>
  );
}

const HeaderButton = ({ icon, caption, onPressed }: { icon: IconName; caption: string; onPressed(): void }) => (
  <FadingButton onPressed={onPressed} style={styles.button}>
    <Icon name={icon} size={35} />
    <Copy text={caption} fontSize={12} maxFontSizeMultiplier={1.2} />
  </FadingButton>
);

const styles = StyleSheet.create({
  header: {
    height: 75,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
  },
  button: { minWidth: 44, alignItems: 'center', padding: 8 },
});
