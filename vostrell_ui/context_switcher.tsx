import { Animated, Pressable, StyleSheet } from 'react-native';
import { useMotion } from './motion';
import { pressable } from './pressable';
import { VLText } from './text/text';
import { VLColors } from './theme/colors';

export interface SwitcherColors {
  activeColor: string;
  inactiveColor: string;
}

interface Props extends SwitcherColors {
  firstLabel: string;
  secondLabel: string;
  /** The label of the context that is shown now. */
  selected: string;
  onChanged(label: string): void;
}

/** Switches a page between two contexts. */
export function ContextSwitcher({ firstLabel, secondLabel, selected, activeColor, inactiveColor, onChanged }: Props) {
  const isSecond = selected === secondLabel;
  const position = useMotion(isSecond ? 1 : 0, 300);
  const between = (outputRange: string[] | number[]) => position.interpolate({ inputRange: [0, 1], outputRange });
  const change = () => onChanged(isSecond ? firstLabel : secondLabel);
  return (
    <Pressable
      role="switch"
      aria-label={secondLabel}
      aria-checked={isSecond}
      hitSlop={7}
      {...pressable(change)}
      style={[styles.pill, isSecond ? styles.discAtEnd : styles.discAtStart]}
    >
      <VLText style={styles.text} maxFontSizeMultiplier={1.3} numberOfLines={1}>
        {selected}
      </VLText>
      <Animated.View
        style={[
          styles.disc,
          {
            backgroundColor: between([inactiveColor, activeColor]),
            transform: [{ translateX: between([0, travel]) }, { rotate: between(['-360deg', '0deg']) }],
          },
        ]}
      >
        <VLText style={styles.text} maxFontSizeMultiplier={1.3}>
          {selected[0]}
        </VLText>
      </Animated.View>
    </Pressable>
  );
}

const width = 155;
const disc = 25;
const inset = 2;
const travel = width - disc - 2 * (inset + 1);

const styles = StyleSheet.create({
  pill: {
    width,
    height: 31,
    borderRadius: 40,
    borderWidth: 1,
    borderColor: '#FFFFFF1F',
    backgroundColor: '#FFFFFF1F',
    alignItems: 'center',
    justifyContent: 'center',
  },
  discAtStart: { paddingLeft: disc + inset },
  discAtEnd: { paddingRight: disc + inset },
  disc: {
    position: 'absolute',
    left: inset,
    top: inset,
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { color: VLColors.white, fontSize: 13 },
});
