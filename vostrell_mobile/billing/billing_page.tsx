/*
 * Shared layout of the billing pages: a wizard page fixed to green, whose color callers cannot
 * pass, and a block of a heading with its texts.
 */
import { StyleSheet, View } from 'react-native';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { WizardPage, type WizardPageProps } from '../common/pages/wizard_page';

/** The frame of the pages on which the customer pays or changes something. */
export const BillingPage = <Values,>(page: Omit<WizardPageProps<Values>, 'color'>) => (
  <WizardPage {...page} color={VLColors.green} />
);

/**
 * Each text is its own React key, so one call must not hold the same text twice.
 */
export const Paragraphs = ({ heading, texts }: { heading: string; texts: readonly string[] }) => (
  <View style={styles.paragraphs}>
    <Copy text={heading} fontSize={22} fontWeight="600" color={VLColors.green} role="heading" />
    {texts.map(text => (
      <Copy key={text} text={text} />
    ))}
  </View>
);

const styles = StyleSheet.create({ paragraphs: { gap: 15, marginBottom: 40 } });
