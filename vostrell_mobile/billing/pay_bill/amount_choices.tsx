/*
 * Lets the customer settle how much of a bill to pay: the amount due, the whole balance or a typed
 * sum. AmountToPay shows the three choices or, once 'other' is chosen, a text field with a way
 * back. The choice itself belongs to the caller and changes through onChosen, while the typed text
 * belongs to the form. Going back reports undefined, so nothing is chosen until the next press.
 */
import { type Ref, useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { leadTo } from '../../../platform/accessibility/screen_reader';
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import { GlyphCircle } from '../../../vostrell_ui/choices/glyph_circle';
import { type TextInputFormatter, bareAmount } from '../../../vostrell_ui/formatters';
import { type VLFormFieldProps, useVLFormField } from '../../../vostrell_ui/forms/field';
import { TextBox } from '../../../vostrell_ui/forms/text_input';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { useRun } from '../../../vostrell_ui/motion';
import { pressable } from '../../../vostrell_ui/pressable';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { logAnalyticsEvent } from '../../common/reports';
import type { Bill } from '../../services/billing/bill';
import { amountText } from '../billing_texts';

export type AmountChoice = 'minimum' | 'full' | 'other';

interface Option {
  choice: AmountChoice;
  amount: string;
  caption: string;
  icon: IconName;
  /** The months that it pays for. */
  figure?: string;
  /**
   * When false, the option is grey, cannot be pressed and is not shown as chosen.
   */
  isUsable: boolean;
  /**
   * The analytics event for a press. 'other' has none here, because MakePayment reports a typed
   * amount when it is submitted.
   */
  reportedAs?: string;
}

/**
 * Shared by the third option and the back button of the typed view, so both carry the same
 * captions.
 */
const other = { amount: '$1.00+', caption: 'Other' };

/**
 * For a paid bill the first option reads "Paid" and is unusable, while the full balance can still
 * be pressed. MakePayment keeps its bar disabled when the chosen amount is not above zero.
 */
const optionsOf = (bill: Bill): Option[] => [
  {
    choice: 'minimum',
    amount: bill.paid ? 'Paid' : amountText(bill.remainingMinimumDue),
    caption: 'Amount due',
    icon: 'calendarSheet',
    figure: '1',
    isUsable: !bill.paid,
    reportedAs: 'Selects minimum amount due',
  },
  {
    choice: 'full',
    amount: amountText(bill.remainingBalance),
    caption: 'Full term',
    icon: 'calendarSheet',
    figure: '12',
    isUsable: true,
    reportedAs: 'Selects full pay amount',
  },
  { choice: 'other', ...other, icon: 'forward', isUsable: bill.isPartialPayAllowed },
];

interface AmountToPayProps extends Omit<VLFormFieldProps<string>, 'onChanged'> {
  bill: Bill;
  chosen?: AmountChoice;
  onChosen(choice?: AmountChoice): void;
}

/** One of the bill's amounts, or what the customer types into the field that is given. */
export function AmountToPay({ bill, chosen, onChosen, ...field }: AmountToPayProps) {
  // Only a press leads the screen reader on, and not what comes back when the bill was loaded anew.
  const [hasTurned, setHasTurned] = useState(false);
  // hasTurned is kept here, above both views, because it must outlast the swap from one to the
  // other. It starts as false again when the page's content is mounted anew.
  const turnTo = (choice?: AmountChoice) => {
    onChosen(choice);
    setHasTurned(true);
  };
  if (chosen === 'other') return <TypedAmount {...field} hasTurned={hasTurned} onBack={() => turnTo()} />;
  return <AmountChoices bill={bill} chosen={chosen} hasTurned={hasTurned} onChosen={turnTo} />;
}

interface AmountChoicesProps {
  bill: Bill;
  chosen?: AmountChoice;
  hasTurned: boolean;
  onChosen(choice: AmountChoice): void;
}

/**
 * The caller starts with 'minimum' even for a paid bill. Checking isUsable as well keeps that
 * option from looking chosen.
 */
const AmountChoices = ({ bill, chosen, hasTurned, onChosen }: AmountChoicesProps) => (
  <View role="radiogroup" aria-label="Amount" style={styles.area}>
    {optionsOf(bill).map(option => (
      <Choice
        key={option.choice}
        // Only the way back from a typed amount leaves none chosen.
        ref={option.choice === 'other' && !chosen && hasTurned ? leadTo : undefined}
        {...option}
        isChosen={option.isUsable && option.choice === chosen}
        onChosen={onChosen}
      />
    ))}
  </View>
);

/**
 * Three looks: white on the accent colour when chosen, green when usable, grey otherwise. The
 * press handler is attached only to a usable option.
 */
function Choice(props: Option & Pick<AmountChoicesProps, 'onChosen'> & { ref?: Ref<View>; isChosen: boolean }) {
  const { ref, choice, icon, figure, isUsable, isChosen, reportedAs, onChosen } = props;
  const line = isUsable ? VLColors.green : VLColors.neutralCool5;
  const color = isChosen ? VLColors.white : line;
  function choose() {
    if (reportedAs) logAnalyticsEvent(reportedAs);
    onChosen(choice);
  }
  return (
    <Pressable
      ref={ref}
      role="radio"
      aria-checked={isChosen}
      disabled={!isUsable}
      {...(isUsable && pressable(choose))}
      style={styles.choice}
    >
      <GlyphCircle
        borderColor={isChosen ? VLColors.greenAccent : line}
        fill={isChosen ? VLColors.greenAccent : undefined}
      >
        <Icon name={icon} size={38} color={color} />
        {figure && <Copy aria-hidden text={figure} color={color} maxFontSizeMultiplier={1} style={styles.figure} />}
      </GlyphCircle>
      <Captions {...props} color={isUsable ? undefined : VLColors.accessibleGray} />
    </Pressable>
  );
}

const Captions = ({ amount, caption, color }: { amount: string; caption: string; color?: string }) => (
  <>
    <Copy text={amount} fontWeight="700" color={color} maxFontSizeMultiplier={1.15} style={styles.amount} />
    <Copy text={caption} fontSize={14} color={color} maxFontSizeMultiplier={1.15} style={styles.caption} />
  </>
);

/**
 * An edit that would leave no amount is refused whole, never cut short. Commas and their digits stay as they are typed:
 * what they mean shows only when the entry is complete.
 */
const dollarsAndCents: TextInputFormatter = {
  // "12.505" has a third decimal and "12.5." a second point, so the text from before stays. An
  // empty field and "1,200.5" pass. The pattern has no room for a dollar sign, which is why
  // TypedAmount lists bareAmount first.
  formatEditUpdate: (before, typed) => (/^[\d,]*(\.\d{0,2})?$/.test(typed.text) ? typed : before),
};

interface TypedAmountProps extends VLFormFieldProps<string> {
  hasTurned: boolean;
  onBack(): void;
}

/** Slides in where the choices stood. */
function TypedAmount({ hasTurned, onBack, ...input }: TypedAmountProps) {
  // The label and the required rule follow the spread, so they win over whatever the caller
  // passes.
  const field = useVLFormField({ ...input, semanticLabel: 'Other amount', isRequired: true });
  const { text } = field;
  // An effect, because text.current is filled only once the field is mounted.
  useEffect(() => (hasTurned ? leadTo(text.current) : undefined), [hasTurned, text]);
  const arrived = useRun({ duration: 500, easing: Easing.out(Easing.ease) });
  // One run from 0 to 1 drives both the opacity and the shift: at 0.5 the view is half opaque and
  // 10 points to the right of its place.
  const translateX = arrived.interpolate({ inputRange: [0, 1], outputRange: [20, 0] });
  return (
    <Animated.View style={[styles.area, { opacity: arrived, transform: [{ translateX }] }]}>
      <FadingButton semanticLabel="Back to the amounts" onPressed={onBack} style={styles.choice}>
        <GlyphCircle icon="back" color={VLColors.white} borderColor={VLColors.green} fill={VLColors.green} />
        <Captions {...other} />
      </FadingButton>
      <View style={styles.typed}>
        <Copy text="$" fontSize={20} style={styles.sign} />
        <View style={styles.field}>
          <TextBox
            field={field}
            hintText="0.00"
            keyboardType="decimal-pad"
            inputFormatters={[bareAmount, dollarsAndCents]}
          />
        </View>
      </View>
    </Animated.View>
  );
}

/**
 * `choice` has flex 1 and `typed` flex 2, so the back button is about as wide as one of three
 * choices and the field gets the room of the other two.
 */
const styles = StyleSheet.create({
  area: { flexDirection: 'row', minHeight: 120, marginTop: 5, marginBottom: 30 },
  choice: { flex: 1, alignItems: 'center' },
  figure: { position: 'absolute', top: 25, fontSize: 14, lineHeight: 18, fontWeight: '700' },
  amount: { marginTop: 10 },
  caption: { textAlign: 'center' },
  typed: { flex: 2, flexDirection: 'row', gap: 4, paddingTop: 10 },
  sign: { lineHeight: 44 },
  field: { flex: 1 },
});
