import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import Svg, { Ellipse, G, Path } from 'react-native-svg';
import { toTitleCase } from '../../../base/title_case';
import { pressedWithoutTouch, useAccessibleNavigation } from '../../../platform/accessibility/accessible_navigation';
import { onKeys } from '../../../platform/accessibility/keys';
import { VLCheckbox } from '../../../vostrell_ui/choices/checkbox';
import { HelperText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { DamageLocation } from '../models/damage_location';
import { type CarDrawing, drawingSize, underbody, wheels } from './car_drawings';
import { PanelShape } from './panel_shape';

export interface Marking {
  marked: readonly DamageLocation[];
  onToggle(location: DamageLocation): void;
}

type Props = Marking & { drawing: CarDrawing };

/** A car whose panels are tapped to mark them. For a screen reader it is a list. */
export const DamageSelector = (props: Props) => (
  <View role="group" aria-label={props.drawing.name}>
    {useAccessibleNavigation() ? <PanelList {...props} /> : <TappedCar {...props} />}
  </View>
);

const PanelList = ({ drawing, marked, onToggle }: Props) =>
  drawing.panels.map(([location]) => (
    <VLCheckbox
      key={location}
      text={toTitleCase(location)}
      initialValue={marked.includes(location)}
      onChanged={() => onToggle(location)}
    />
  ));

function TappedCar({ drawing, marked, onToggle }: Props) {
  const panels = drawing.panels.map(([location, path]) => ({ location, shape: new PanelShape(path) }));
  const toggleUnderFinger = ({ nativeEvent: { locationX: x, locationY: y } }: GestureResponderEvent) =>
    panels.filter(({ shape }) => shape.contains({ x, y })).forEach(({ location }) => onToggle(location));
  return (
    <View style={styles.centered}>
      <View style={styles.car} onStartShouldSetResponder={() => true} onResponderRelease={toggleUnderFinger}>
        <View aria-hidden style={styles.untouched}>
          <Car drawing={drawing} marked={marked} />
        </View>
        {/* For keyboards, and for a browser's screen reader, of which a page is not told. */}
        {panels.map(({ location, shape }) => (
          <View
            key={location}
            role="checkbox"
            aria-label={toTitleCase(location)}
            aria-checked={marked.includes(location)}
            {...pressedWithoutTouch(() => onToggle(location))}
            {...onKeys({ ' ': () => onToggle(location) })}
            style={[styles.untouched, shape.bounds]}
          />
        ))}
      </View>
      <HelperText text={drawing.name} />
    </View>
  );
}

const Car = ({ drawing, marked }: Omit<Props, 'onToggle'>) => (
  <Svg {...drawingSize}>
    <G stroke={VLColors.blueDark} strokeWidth={1.2} strokeLinejoin="round" strokeLinecap="round" fill={VLColors.white}>
      <Path d={underbody} fill={VLColors.blueDark} />
      {drawing.panels.map(([location, path]) => (
        <Path key={location} d={path} fill={marked.includes(location) ? VLColors.teal : VLColors.white} />
      ))}
      <Path d={drawing.lines.join(' ')} fill="none" strokeWidth={1.3} />
      {drawing.glass.map(path => (
        <Path key={path} d={path} fill={VLColors.blue25} />
      ))}
      {wheels.map(({ cx, cy, rx, ry }) => (
        <G key={cx}>
          <Ellipse cx={cx} cy={cy} rx={rx} ry={ry} fill={VLColors.neutralCool11} />
          <Ellipse cx={cx - 1} cy={cy} rx={0.6 * rx} ry={0.6 * ry} />
          <Ellipse cx={cx - 1} cy={cy} rx={0.16 * rx} ry={0.16 * ry} />
        </G>
      ))}
    </G>
  </Svg>
);

const styles = StyleSheet.create({
  centered: { alignItems: 'center' },
  car: { ...drawingSize, cursor: 'pointer' },
  /** A touch is measured from the element that it hits, which has to be the whole car. */
  untouched: { position: 'absolute', pointerEvents: 'none' },
});
