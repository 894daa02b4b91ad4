import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  VLLightButton,
  VLOutlineButton,
  VLPrimaryButton,
  VLSecondaryButton,
  VLTertiaryButton,
} from '../../../vostrell_ui/buttons/buttons';
import { ShareButton } from '../../../vostrell_ui/buttons/share_button';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { BaseScrollActionBar, ActionBarItem } from '../../../vostrell_ui/frame/base_scroll_action_bar';
import { BottomActionBar } from '../../../vostrell_ui/frame/bottom_action_bar';
import { PlatformTabBar } from '../../../vostrell_ui/frame/platform_tab_bar';
import { RefreshButton } from '../../../vostrell_ui/frame/refresh';
import { useTheme } from '../../../vostrell_ui/theme/theme';
import { Example } from './example';

const nothing = () => {};

export function Frame() {
  const { primary } = useTheme();
  const [tab, setTab] = useState(0);
  return (
    <>
      <Example of="Buttons">
        <VLPrimaryButton text="Primary" />
        <VLSecondaryButton text="Secondary" />
        <VLOutlineButton text="Outline" />
        <VLTertiaryButton text="Tertiary" />
        <View style={[styles.colored, { backgroundColor: primary }]}>
          <VLLightButton text="Light" />
          <ShareButton onPressed={nothing} />
        </View>
        <TextButton text="Text alone" onPressed={nothing} />
      </Example>
      <Example of="Where nothing can be pulled down">
        <RefreshButton onRefresh={nothing} />
      </Example>
      <Example of="Disabled">
        <VLPrimaryButton text="Primary" isDisabled />
        <VLTertiaryButton text="Tertiary" isDisabled />
      </Example>
      <Example of="Tabs">
        <PlatformTabBar tabs={['YTD', '1 Year']} selectedIndex={tab} onChanged={setTab} />
      </Example>
      <Example of="The shortcuts of a collection">
        <View style={{ backgroundColor: primary }}>
          <BaseScrollActionBar>
            <ActionBarItem icon="idCard" label="ID cards" onPressed={nothing} />
            <ActionBarItem icon="payments" label={'Manage payment\nmethods'} onPressed={nothing} />
            <ActionBarItem icon="phone" label="Contact" onPressed={nothing} />
          </BaseScrollActionBar>
        </View>
      </Example>
      <Example of="The foot of a page">
        <BottomActionBar>
          <VLSecondaryButton text="Back" />
          <VLPrimaryButton text="Continue" />
        </BottomActionBar>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({ colored: { padding: 15 } });
