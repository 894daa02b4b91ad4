/*
 * Draws a row of tabs in one of two looks, settled once when the module loads: a bordered box with
 * the selected tab filled, or plain tabs with a line under the selected one. It keeps no selection
 * of its own: a press reports the index, and the bar changes only when the parent passes a new
 * `selectedIndex`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { withRole } from '../../platform/accessibility/with_role';
import { pressable } from '../pressable';
import { Copy } from '../text/text';
import { hasAppleLook } from '../theme/apple_look';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';

interface PlatformTabBarProps {
  /**
   * Each text is also the React key, so no two may be equal.
   */
  tabs: readonly string[];
  selectedIndex: number;
  onChanged(index: number): void;
}

export function PlatformTabBar({ tabs, selectedIndex, onChanged }: PlatformTabBarProps) {
  const { primary } = useTheme();
  return (
    <View role="tablist" style={[look.bar, hasAppleLook && { borderColor: primary }]}>
      {tabs.map((tab, index) => {
        const isSelected = index === selectedIndex;
        // Transparent rather than absent, so that the line keeps its 2 units under unselected tabs
        // and captions do not shift.
        const color = isSelected && !hasAppleLook ? primary : 'transparent';
        return (
          <Pressable
            key={tab}
            {...withRole('tab')}
            aria-selected={isSelected}
            {...pressable(() => onChanged(index))}
            style={[look.tab, { borderColor: color }, hasAppleLook && isSelected && { backgroundColor: primary }]}
          >
            <Copy
              text={tab}
              fontSize={14}
              maxFontSizeMultiplier={1.2} // three of them share the width
              color={hasAppleLook && isSelected ? VLColors.white : primary}
              fontWeight={isSelected ? '600' : '400'}
              style={look.caption}
            />
          </Pressable>
        );
      })}
    </View>
  );
}

const apple = StyleSheet.create({
  bar: { flexDirection: 'row', borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
  tab: { flexGrow: 1, flexShrink: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  caption: { textAlign: 'center' },
});
const material = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flexGrow: 1, flexShrink: 1, minHeight: 44, paddingVertical: 12, alignItems: 'center', borderBottomWidth: 2 },
  caption: { textAlign: 'center' },
});
/**
 * Both sheets need the same three names, since the markup reads either one.
 */
const look = hasAppleLook ? apple : material;
