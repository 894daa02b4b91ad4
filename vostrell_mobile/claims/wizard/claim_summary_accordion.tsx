/*
 * Lays out a claim summary as a bordered box of sections that expand. `SummaryBox` separates its
 * children, and `ClaimSummaryAccordion` puts the optional buttons above a section's rows and the
 * note below them. The expanding itself is left to `AppExpansionTile`, which gets the `Expansion`
 * props passed through.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLTertiaryButton } from '../../../vostrell_ui/buttons/buttons';
import { AppExpansionTile, type Expansion } from '../../../vostrell_ui/sections/expansion_tile';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

/** Holds the sections of a summary, with a rule between them. */
export const SummaryBox = ({ children }: { children: ReactNode }) => (
  <View style={styles.box}>
    {Children.map(children, (section, index) => (
      <View style={index > 0 && styles.ruled}>{section}</View>
    ))}
  </View>
);

/**
 * The inherited fields are spread onto the tile before its own `title` and `expandedColor`, so
 * those two win over a field of the same name.
 */
interface Props extends Expansion {
  title: string;
  /**
   * A button shows only if its handler is given; with neither handler the whole row goes, padding
   * included.
   */
  onEdit?(): void;
  onRemove?(): void;
  /** Stands under the rows. */
  note?: string;
  children: ReactNode;
}

/** The answers on one topic of a claim. */
export const ClaimSummaryAccordion = ({ title, onEdit, onRemove, note, children, ...expansion }: Props) => (
  <AppExpansionTile
    {...expansion}
    title={<Copy text={title} fontSize={18} fontWeight="500" />}
    expandedColor={VLColors.neutralCool}
  >
    {(onEdit || onRemove) && (
      <View style={styles.actions}>
        {onRemove && <Action text="Remove" onPressed={onRemove} />}
        {onEdit && <Action text="Edit" onPressed={onEdit} />}
      </View>
    )}
    {children}
    {note && <Copy text={note} fontSize={14} color={VLColors.neutralCool10} style={styles.note} />}
  </AppExpansionTile>
);

/**
 * Passes its props on as they are, so their names must match those of `VLTertiaryButton`.
 */
const Action = (button: { text: string; onPressed(): void }) => (
  <View style={styles.action}>
    <VLTertiaryButton {...button} />
  </View>
);

/**
 * `ruled` draws a top border only, so two neighbouring sections share a single line.
 */
const styles = StyleSheet.create({
  box: { marginVertical: 20, borderWidth: 1, borderColor: VLColors.neutralCool1 },
  ruled: { borderTopWidth: 1, borderColor: VLColors.neutralCool2 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, paddingTop: 12, paddingHorizontal: 16 },
  action: { minWidth: 90 },
  note: { paddingHorizontal: 16, paddingBottom: 16 },
});
