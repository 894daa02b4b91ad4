import { Platform, Switch } from 'react-native';
import { VLColors } from '../theme/colors';

interface VLSwitchProps {
  semanticLabel: string;
  isOn: boolean;
  /** Of the track while it is on. */
  color: string;
  onChanged(isOn: boolean): void;
}

export const VLSwitch = ({ semanticLabel, isOn, color, onChanged }: VLSwitchProps) => (
  <Switch
    accessibilityLabel={semanticLabel} // a phone's switch drops `aria-label`
    value={isOn}
    onValueChange={onChanged}
    trackColor={{ false: VLColors.neutralCool4, true: color }}
    thumbColor={VLColors.white}
    {...Platform.select({ web: { activeThumbColor: VLColors.white } })}
  />
);
