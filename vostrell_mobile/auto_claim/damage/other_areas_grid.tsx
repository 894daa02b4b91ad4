/*
 * Draws a three-column grid of checkboxes for damage that is not tied to a place on the car
 * drawings. It keeps no state of its own: the marked locations come in from the parent, a press
 * hands one location back through onToggle, and the next render works out the checked look from
 * the new list.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Cells } from '../../../vostrell_ui/choices/cells';
import { GlyphCircle } from '../../../vostrell_ui/choices/glyph_circle';
import type { IconName } from '../../../vostrell_ui/icons';
import { pressable } from '../../../vostrell_ui/pressable';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useTheme } from '../../../vostrell_ui/theme/theme';
import type { DamageLocation } from '../models/damage_location';
import type { Marking } from './damage_selector';

/**
 * The array order is the order on screen. Each location serves as the React key and as the value
 * given to onToggle, so it has to stay unique.
 */
const choices: { location: DamageLocation; label: string; icon: IconName }[] = [
  { location: 'GLASS', label: 'Glass Damage', icon: 'glass' },
  { location: 'INTERIOR', label: 'Interior', icon: 'interior' },
  { location: 'MECHANICAL', label: 'Mechanical/Engine (not due to collision)', icon: 'engine' },
  { location: 'REPAIRS', label: 'Repairs Already Completed', icon: 'check' },
  { location: 'TIRE', label: 'Tire(s) Only', icon: 'tire' },
  { location: 'UNDERCARRIAGE', label: 'Undercarriage', icon: 'undercarriage' },
  { location: 'ROLLOVER', label: 'All Over or Rollover', icon: 'rollover' },
];

const markedLook = { color: VLColors.white, borderColor: VLColors.greenAccent, fill: VLColors.greenAccent };

/** The kinds of damage that no panel stands for. */
export function OtherAreasGrid({ marked, onToggle }: Marking) {
  const { primary, accent } = useTheme();
  // The zero-width space lets a long label wrap after its slash, so "Mechanical/Engine" can break
  // into "Mechanical/" and "Engine". The aria-label keeps the plain text. A string pattern
  // replaces the first slash only, which is enough while no label holds two.
  return (
    <Cells gridColumns={3}>
      {choices.map(({ location, label, icon }) => (
        <Pressable
          key={location}
          role="checkbox"
          aria-label={label}
          aria-checked={marked.includes(location)}
          {...pressable(() => onToggle(location))}
          style={styles.choice}
        >
          <GlyphCircle
            icon={icon}
            {...(marked.includes(location) ? markedLook : { color: primary, borderColor: accent })}
          />
          <Copy text={label.replace('/', '/\u200B')} fontSize={14} maxFontSizeMultiplier={1.25} style={styles.label} />
        </Pressable>
      ))}
    </Cells>
  );
}

const styles = StyleSheet.create({
  choice: { alignItems: 'center', gap: 15 },
  label: { textAlign: 'center', maxWidth: '100%' },
});
