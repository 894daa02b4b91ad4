/*
 * Lets the customer set a time of day on a round dial, first the hour and then the minute. Clock
 * holds the hour as 0 to 23, the minute, and which of the two the hand sets; the texts, the half
 * of the day and the resulting Date are worked out from these at each render. Dial turns a touch
 * into a number and hands it up, and Clock stores it and passes the new value back down. The arrow
 * keys and the AM and PM buttons change the same state.
 */
import { useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import { DateFormatter } from '../../base/date_formatter';
import { onKeys } from '../../platform/accessibility/keys';
import { draggable, pressable } from '../pressable';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';
import { PickerDialog } from './picker_dialog';

interface ClockProps {
  /** The time it opens at. */
  value: Date;
  onDone(time?: Date): void;
}

/** What the hand of the clock points to. */
const hands = {
  hour: { count: 12, labels: '12 1 2 3 4 5 6 7 8 9 10 11'.split(' ') },
  minute: { count: 60, labels: '00 05 10 15 20 25 30 35 40 45 50 55'.split(' ') },
};

export function Clock({ value, onDone }: ClockProps) {
  const [hour, setHour] = useState(value.getHours());
  const [minute, setMinute] = useState(value.getMinutes());
  const [hand, setHand] = useState<keyof typeof hands>('hour');
  // Added back after a turn, because the dial knows no halves: at hour 14 half is 12, and a turn
  // to 3 gives 3 + 12 = 15.
  const half = hour < 12 ? 0 : 12;
  // A copy, since setHours changes its Date in place and value belongs to the caller. The day
  // stays that of value.
  const time = new Date(value);
  time.setHours(hour, minute, 0, 0);
  const texts = { hour: DateFormatter.format(time, 'h'), minute: DateFormatter.format(time, 'mm') };
  return (
    <PickerDialog
      title="Select time"
      chosen={
        <View style={styles.chosen}>
          <Part
            name="Hour"
            text={texts.hour}
            isChosen={hand === 'hour'}
            onPress={() => setHand('hour')}
            onStep={step => setHour((hour + step + 24) % 24)}
          />
          <Copy text=":" color={VLColors.white} fontSize={40} />
          <Part
            name="Minute"
            text={texts.minute}
            isChosen={hand === 'minute'}
            onPress={() => setHand('minute')}
            onStep={step => setMinute((minute + step + 60) % 60)}
          />
          <View role="radiogroup" aria-label="Half of the day" style={styles.halves}>
            <Half text="AM" isChosen={half === 0} onPress={() => setHour(hour % 12)} />
            <Half text="PM" isChosen={half === 12} onPress={() => setHour((hour % 12) + 12)} />
          </View>
        </View>
      }
      onCancel={() => onDone()}
      onOk={() => onDone(time)}
    >
      <Dial
        {...hands[hand]}
        value={hand === 'hour' ? hour % 12 : minute}
        text={texts[hand]}
        onTurn={turned => (hand === 'hour' ? setHour(turned + half) : setMinute(turned))}
        onLetGo={() => setHand('minute')}
      />
    </PickerDialog>
  );
}

interface PartProps {
  name: string;
  text: string;
  isChosen: boolean;
  onPress(): void;
  /**
   * Gets 1 or -1. Clock adds a full round before the remainder, so 0 - 1 + 24 gives hour 23 and
   * not -1. A step from 11 to 12 also changes AM to PM, while a minute that wraps leaves the hour
   * alone.
   */
  onStep(by: number): void;
}

/**
 * Focus chooses the hand as a press does, so the dial shows the same number that the arrow keys
 * change.
 */
const Part = ({ name, text, isChosen, onPress, onStep }: PartProps) => (
  <Pressable
    role="spinbutton"
    aria-label={name}
    aria-valuenow={Number(text)}
    aria-valuetext={text}
    onPress={onPress}
    onFocus={onPress}
    {...onKeys({ ArrowUp: () => onStep(1), ArrowDown: () => onStep(-1) })}
    style={[styles.part, !isChosen && styles.faint]}
  >
    <Copy text={text} color={VLColors.white} fontSize={40} />
  </Pressable>
);

const Half = ({ text, isChosen, onPress }: { text: string; isChosen: boolean; onPress(): void }) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    {...pressable(onPress)}
    style={[styles.half, isChosen && styles.chosenHalf]}
  >
    <Copy text={text} color={isChosen ? VLColors.black : VLColors.white} fontWeight="600" />
  </Pressable>
);

interface DialProps {
  count: number;
  labels: readonly string[];
  value: number;
  /** The value as the customer reads it. */
  text: string;
  onTurn(value: number): void;
  /**
   * Clock goes on to the minute here and not in onTurn, so an hour can be corrected while the
   * finger is down.
   */
  onLetGo(): void;
}

/** The hand follows the finger or the mouse. */
function Dial({ count, labels, value, text, onTurn, onLetGo }: DialProps) {
  const { primary } = useTheme();
  const turn = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) => {
    // The arguments are swapped against the usual atan2(y, x), so that 0 is at the top and angles
    // grow clockwise. A touch at the right edge, (240, 120), gives atan2(120, 0), a quarter turn.
    const angle = Math.atan2(locationX - size / 2, size / 2 - locationY);
    // The left half has negative angles: at (0, 120) the hour comes out as -3, and adding count
    // makes it 9. The remainder turns a full count back into 0.
    onTurn((Math.round((angle / (2 * Math.PI)) * count) + count) % count);
  };
  return (
    <View
      aria-hidden
      style={styles.dial}
      onStartShouldSetResponder={() => true}
      onResponderGrant={turn}
      onResponderMove={turn}
      onResponderRelease={onLetGo}
    >
      {labels.map((label, index) => (
        <OnDial key={label} angle={30 * index} text={label} />
      ))}
      <OnDial angle={(360 * value) / count} text={text} hand={primary} />
    </View>
  );
}

/** A number at its place; the one that the hand points to covers what is beneath. */
const OnDial = ({ angle, text, hand }: { angle: number; text: string; hand?: string }) => (
  <View style={[styles.turned, { transform: [{ rotate: `${angle}deg` }] }]}>
    <View style={[styles.number, { backgroundColor: hand, transform: [{ rotate: `${-angle}deg` }] }]}>
      <Copy text={text} color={hand ? VLColors.white : VLColors.black} maxFontSizeMultiplier={1.2} />
    </View>
    {hand && <View style={[styles.hand, { backgroundColor: hand }]} />}
  </View>
);

const size = 240;
const number = 40;
const edge = 6;

/**
 * Each number lies in a layer as large as the dial, which is turned about its middle. The layers
 * take no touches, so locationX and locationY count from the dial itself. The hand is 240 / 2 - 40
 * - 6 = 74 high and so ends in the middle.
 */
const styles = StyleSheet.create({
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  part: { borderBottomWidth: 2, borderColor: VLColors.white },
  faint: { opacity: 0.85, borderColor: VLColors.transparent },
  halves: { marginLeft: 16, gap: 4 },
  half: { minHeight: 32, paddingHorizontal: 8, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  chosenHalf: { backgroundColor: VLColors.white },
  dial: {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignSelf: 'center',
    backgroundColor: VLColors.neutralCool1,
    ...draggable,
  },
  turned: { position: 'absolute', inset: 0, alignItems: 'center', pointerEvents: 'none' },
  hand: { width: 2, height: size / 2 - number - edge },
  number: {
    width: number,
    height: number,
    marginTop: edge,
    borderRadius: number / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
