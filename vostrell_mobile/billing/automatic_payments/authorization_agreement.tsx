/*
 * Shows the terms a customer must accept before a card or bank account pays automatically,
 * together with the checkbox that gives the consent. The method type picks the nouns for the
 * heading, the consent and the date section from one table. The long terms stay folded behind a
 * button, and that folded state is all the component holds itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLTertiaryButton } from '../../../vostrell_ui/buttons/buttons';
import { VLCheckbox } from '../../../vostrell_ui/choices/checkbox';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { settings } from '../../settings';
import { agentOrCall, serviceHours } from '../billing_texts';
import type { MethodType } from '../enter_method/method_limit';

/**
 * The component destructures the entry it looks up without a fallback, so a further method type
 * needs its own entry here before it can be shown.
 */
const wordings = {
  CARD: { name: 'Credit/Debit Card', source: 'Bankcard', dateHeading: 'Date of Automatic bank card Charges' },
  EFT: { name: 'EFT', source: 'bank account', dateHeading: 'Date of Sorvel Withdrawal' },
};

const dateTerms = 'The automatic withdrawal will take place on or after the due date of your billing statement.';

/**
 * The template is filled in once, when the module loads, so it carries the phone number that the
 * settings hold at that moment. Its blank lines are part of the text and part the sections on
 * screen.
 */
const furtherTerms = `Duration of Agreement

This authorization remains in force until Vostrell has received your notice of its termination in time to act on it.

Failed Payments

An automatic payment that is returned is treated like a dishonored paper check. Vostrell may submit it again, and fees may result.

Notice of Deduction

You can view your statements online. We will send you a statement only when the amount charged changes by more than $2.00 either way, or at renewal. We will tell you if this limit changes. To withdraw this authorization, call ${settings.phone.customerService}, Monday to Friday, 8 AM to 9 PM Eastern. This transaction follows United States law.`;

const nextCycleNote = `Automatic Payments (Sorvel) will not begin until your next billing cycle. If you need immediate assistance, ${agentOrCall}  ${serviceHours}`;

interface DisclaimerProps {
  type: MethodType;
  /** Accounts of type "SAP" pay automatically from the current bill on. */
  beginsNextCycle: boolean;
}

/** The terms of automatic payments; its form is not valid until the customer has agreed. */
export function AutomaticPaymentDisclaimer({ type, beginsNextCycle }: DisclaimerProps) {
  const { name, source, dateHeading } = wordings[type];
  // Starts folded, with only the date heading and the date terms. Unfolding adds the further terms
  // to the same array, and join puts a blank line between the pieces.
  const [isCollapsed, setIsCollapsed] = useState(true);
  return (
    <View style={styles.agreement}>
      <Copy
        text={`Sorvel - ${name} Authorization Agreement`}
        fontSize={20}
        fontWeight="600"
        color={VLColors.green}
        role="heading"
      />
      <VLCheckbox
        name="disclaimer_checkbox"
        text={`I hereby authorize Vostrell Insurance® to initiate monthly charge to the ${source} indicated below.`}
        isRequired
      />
      <Copy
        text={[dateHeading, dateTerms, ...(isCollapsed ? [] : [furtherTerms])].join('\n\n')}
        fontSize={14}
        color={isCollapsed ? VLColors.accessibleGray : VLColors.black}
      />
      <View style={styles.more}>
        <VLTertiaryButton
          text={isCollapsed ? 'Read more' : 'Read less'}
          onPressed={() => setIsCollapsed(!isCollapsed)}
        />
      </View>
      {beginsNextCycle && <Copy text={nextCycleNote} fontSize={14} />}
    </View>
  );
}

const styles = StyleSheet.create({ agreement: { gap: 15 }, more: { alignSelf: 'flex-start' } });
