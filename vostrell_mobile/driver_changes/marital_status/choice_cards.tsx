/*
 * Draws the ways to settle an uneven marital status as large cards that act as radio buttons. The
 * cards hold no choice of their own: they read the chosen value from the radio group around them
 * and report a press back to it, so they must be placed inside such a group.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { pressable } from '../../../vostrell_ui/pressable';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { PartnerChoice } from '../driver_change';

/**
 * The Record type makes the compiler ask for a card here when PartnerChoice gains a value.
 */
const cards: Record<PartnerChoice, { text: string; icon: IconName }> = {
  ADD_ANOTHER: { text: 'Add a new driver', icon: 'add' },
  EDIT_EXISTING: { text: 'Edit an existing driver', icon: 'edit' },
  REMOVE_EXISTING: { text: 'Remove an existing driver', icon: 'delete' },
};

/** The radios of the group around them. */
export function ChoiceCards({ choices }: { choices: readonly PartnerChoice[] }) {
  // Without a group around them no card is chosen and a press does nothing.
  const group = useRadioGroup<PartnerChoice>();
  return (
    <View style={styles.cards}>
      {choices.map(choice => {
        const isChosen = choice === group?.value;
        // Icon and text turn white together with the blue background of the chosen style; changing
        // one alone could make the card unreadable.
        const color = isChosen ? VLColors.white : VLColors.blue;
        return (
          <Pressable
            key={choice}
            role="radio"
            aria-checked={isChosen}
            {...pressable(() => group?.setGroupValue(choice))}
            style={[styles.card, isChosen && styles.chosen]}
          >
            <Icon name={cards[choice].icon} size={28} color={color} />
            <Copy text={cards[choice].text} color={color} fontSize={18} fontWeight="600" style={styles.text} />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 12 },
  card: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 4,
    backgroundColor: VLColors.white,
    boxShadow: '0 1px 4px #0005',
  },
  chosen: { backgroundColor: VLColors.vostrellBlue },
  text: { flexShrink: 1 },
});
