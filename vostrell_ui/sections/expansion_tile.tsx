/*
 * Shows sections that slide open and shut while the caller holds which are open. A press reports
 * the wish through onExpansionChanged, the new isExpanded comes back as a prop, and useSlide then
 * moves openness between 0 and 1. That one value turns the arrow and scales the height of the
 * body, which stays built until the closing slide has ended.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../icons';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';

export interface Expansion {
  isExpanded: boolean;
  onExpansionChanged(isExpanded: boolean): void;
}

/** For sections of which at most one is open: `<AppExpansionTile {...section('drivers')} />`. */
export function useAccordion<Name extends string | number = string>(initiallyOpen?: NoInfer<Name>) {
  const [open, setOpen] = useState<Name | undefined>(initiallyOpen);
  return (name: Name): Expansion => ({
    isExpanded: name === open,
    // Opening one name replaces the other, which closes that section; closing the open one leaves
    // none.
    onExpansionChanged: isExpanded => setOpen(isExpanded ? name : undefined),
  });
}

interface AppExpansionTileProps extends Expansion {
  title: ReactNode;
  /** The ground of the header while the tile is open. */
  expandedColor?: string;
  children?: ReactNode;
}

/** A header whose body slides open. A closed body is not built. */
export function AppExpansionTile(props: AppExpansionTileProps) {
  const { title, isExpanded, onExpansionChanged, expandedColor, children } = props;
  const { primary } = useTheme();
  const { openness, isSliding } = useSlide(isExpanded);
  // Measured by onLayout; halfway open, a body of 200 shows 0.5 * 200 = 100. At rest the height is
  // auto, so the body can grow.
  const [bodyHeight, setBodyHeight] = useState(0);
  const rotate = openness.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        onPress={() => onExpansionChanged(!isExpanded)}
        style={[styles.header, isExpanded && { backgroundColor: expandedColor }]}
      >
        <View style={styles.title}>{title}</View>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Icon name="expand" color={isExpanded ? primary : VLColors.accessibleGray} />
        </Animated.View>
      </Pressable>
      {(isExpanded || isSliding) && (
        <Animated.View
          style={[styles.window, { height: isSliding ? Animated.multiply(openness, bodyHeight) : 'auto' }]}
        >
          <View
            style={isSliding && styles.unconfined}
            onLayout={({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height)}
          >
            {children}
          </View>
        </Animated.View>
      )}
    </View>
  );
}

function useSlide(isExpanded: boolean) {
  const [openness] = useState(() => new Animated.Value(Number(isExpanded)));
  // The state in which the tile last came to rest; undefined during a slide.
  const [restsExpanded, setRestsExpanded] = useState<boolean | undefined>(isExpanded);
  // Forgets the old rest when isExpanded turns. Were it kept, turning back in mid-slide would
  // match it again and end the slide with openness stuck between 0 and 1.
  if (restsExpanded === !isExpanded) setRestsExpanded(undefined);
  const isSliding = restsExpanded !== isExpanded;
  useEffect(() => {
    if (!isSliding) return;
    // The native driver can't animate height, so it is off.
    const slide = Animated.timing(openness, {
      toValue: Number(isExpanded),
      duration: 200,
      easing: Easing.in(Easing.ease),
      useNativeDriver: false,
    });
    // A slide that was stopped reports finished as false and doesn't count as a rest; the next one
    // goes on from where openness is.
    slide.start(({ finished }) => finished && setRestsExpanded(isExpanded));
    return () => slide.stop();
  }, [openness, isExpanded, isSliding]);
  return { openness, isSliding };
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  title: { flex: 1 },
  window: { overflow: 'hidden' },
  /** Keeps its full height, so that it can be measured while only a part of it shows. */
  unconfined: { position: 'absolute', top: 0, left: 0, right: 0 },
});
