import { useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, type NativeTouchEvent, StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useWithoutSwipeBack } from '../base/place_in_stack';
import { pressedWithoutTouch, useAccessibleNavigation } from '../platform/accessibility/accessible_navigation';
import { VLPrimaryButton } from './buttons/buttons';
import { GlyphCircle, circleSize } from './choices/glyph_circle';
import type { IconName } from './icons';
import { useMotion } from './motion';
import { draggable } from './pressable';
import { Copy } from './text/text';
import { VLColors } from './theme/colors';
import { useTheme } from './theme/theme';

interface VLDragButtonProps {
  dragText: string;
  /** What the control is called where it is pressed instead of dragged. */
  buttonText: string;
  /** Of the place that the knob is dragged to. */
  icon?: IconName;
  knobIcon?: IconName;
  disabled?: boolean;
  /** Runs once; the control is used up until `reset` is called. */
  onConfirm?(reset: () => void): void;
}

/** Confirms what costs money or files a claim: the knob has to be dragged to the end of its track. */
export function VLDragButton({ buttonText, disabled = false, onConfirm, ...track }: VLDragButtonProps) {
  const hasConfirmed = useRef(false);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const set = (confirmed: boolean) => {
    hasConfirmed.current = confirmed;
    setIsConfirmed(confirmed);
  };
  const confirm = () => {
    if (disabled || hasConfirmed.current || !onConfirm) return;
    set(true);
    onConfirm(() => set(false));
  };
  return useAccessibleNavigation() ? (
    <VLPrimaryButton text={buttonText} isDisabled={disabled} onPressed={confirm} />
  ) : (
    <Track {...track} label={buttonText} isDisabled={disabled} isConfirmed={isConfirmed} onConfirm={confirm} />
  );
}

interface TrackProps extends Pick<VLDragButtonProps, 'dragText' | 'icon' | 'knobIcon'> {
  label: string;
  isDisabled: boolean;
  isConfirmed: boolean;
  onConfirm(): void;
}

function Track({
  dragText,
  icon = 'forward',
  knobIcon = 'forward',
  label,
  isDisabled,
  isConfirmed,
  onConfirm,
}: TrackProps) {
  const { primary } = useTheme();
  const [length, setLength] = useState(0);
  const start = useRef<NativeTouchEvent>(undefined);
  const [dragged, setDragged] = useState(0);
  const offset = useMotion(isConfirmed ? length : dragged, dragged > 0 ? 0 : 250, Easing.out(Easing.ease));
  const knobOpacity = useMotion(isConfirmed ? 0 : 1, 500);
  useWithoutSwipeBack(); // it begins where the knob rests

  /** The control hears of every finger on the screen, but only the one that began the drag moves the knob. */
  const draggingFinger = ({ nativeEvent }: GestureResponderEvent) =>
    nativeEvent.changedTouches.find(touch => touch.identifier === start.current?.identifier);
  const letGo = () => {
    start.current = undefined;
    setDragged(0);
  };
  const follow = (event: GestureResponderEvent) => {
    const finger = draggingFinger(event);
    if (!finger || isConfirmed || length <= 0) return;
    const distance = finger.pageX - start.current!.pageX;
    if (distance < length) return setDragged(Math.max(0, distance));
    letGo(); // after a quick reset the same finger would confirm again
    onConfirm();
  };
  const knobColor = isDisabled ? VLColors.neutralCool2 : primary;
  return (
    <View
      role="button"
      aria-label={`${dragText}, ${label}`} // by voice, customers name what they see
      aria-disabled={isDisabled}
      {...pressedWithoutTouch(onConfirm)}
      onLayout={event => setLength(event.nativeEvent.layout.width - circleSize)}
      onStartShouldSetResponder={() => !isDisabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={event => void (start.current = event.nativeEvent)}
      onResponderMove={follow}
      onResponderEnd={event => draggingFinger(event) && letGo()}
      onResponderTerminate={letGo}
      style={styles.track}
    >
      <GlyphCircle borderColor={VLColors.neutralCool2} />
      <Dashes />
      <Copy text={dragText} style={styles.text} />
      <Dashes />
      <GlyphCircle
        icon={icon}
        color={isConfirmed ? VLColors.white : VLColors.neutralCool2}
        borderColor={VLColors.neutralCool2}
        fill={isConfirmed ? primary : VLColors.white}
      />
      <Animated.View style={[styles.knob, { opacity: knobOpacity, transform: [{ translateX: offset }] }]}>
        <GlyphCircle icon={knobIcon} color={knobColor} borderColor={knobColor} fill={VLColors.white} />
      </Animated.View>
    </View>
  );
}

const Dashes = () => (
  <View aria-hidden style={styles.dashes}>
    <Svg width="100%" height={1}>
      <Line x1="0" x2="100%" y1="0.5" y2="0.5" stroke={VLColors.neutralCool2} strokeDasharray="4 2" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  track: { flexDirection: 'row', alignItems: 'center', minHeight: circleSize, ...draggable },
  dashes: { flex: 1, minWidth: 0 },
  text: { flexShrink: 1, marginHorizontal: 5, textAlign: 'center' },
  knob: { position: 'absolute', left: 0 },
});
