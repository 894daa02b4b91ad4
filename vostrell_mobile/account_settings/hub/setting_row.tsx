/*
 * Provides the rows of the settings hub and the buttons that stand at their end. SettingRow lays
 * out caption, text, note and control; SwitchRow fills it with a switch, and EditButton and
 * SetupButton are passed in as children by the sections that need them. Both buttons push the page
 * they were given onto the navigator.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Page, navigator } from '../../../base/navigator';
import { VLTertiaryButton } from '../../../vostrell_ui/buttons/buttons';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { VLSwitch } from '../../../vostrell_ui/choices/switch';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

/** What analytics call the page. */
export const pageName = 'Account settings';

interface SettingRowProps {
  caption?: string;
  text: string;
  /** Stands under the text. */
  note?: ReactNode;
  /** The control at the end. */
  children?: ReactNode;
}

/**
 * The texts take all free width through `flex: 1`, which pushes the control to the end of the row.
 */
export const SettingRow = ({ caption, text, note, children }: SettingRowProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      {caption && <Copy text={caption} fontSize={14} color={VLColors.neutralCool10} />}
      <Copy text={text} />
      {note}
    </View>
    {children}
  </View>
);

/**
 * Keeps no state: after onChanged the caller has to pass the new isOn. The text doubles as the
 * switch's label for screen readers.
 */
export const SwitchRow = ({
  text,
  isOn,
  onChanged,
}: {
  text: string;
  isOn: boolean;
  onChanged(isOn: boolean): void;
}) => (
  <SettingRow text={text}>
    <VLSwitch semanticLabel={text} isOn={isOn} color={VLColors.blueAccent} onChanged={onChanged} />
  </SettingRow>
);

interface OpenerProps {
  /** What a screen reader calls it. */
  label: string;
  /**
   * Built, arguments included, when the row renders, but pushed no earlier than the press.
   */
  opens: Page;
}

export const EditButton = ({ label, opens }: OpenerProps) => (
  <IconButton icon="edit" semanticLabel={label} onPressed={() => navigator.push(opens)} />
);

export const SetupButton = ({ label, opens }: OpenerProps) => (
  <VLTertiaryButton text="Setup" semanticLabel={label} onPressed={() => navigator.push(opens)} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  texts: { flex: 1, gap: 2 },
});
