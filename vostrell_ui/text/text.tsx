/*
 * Gives text its typeface, default size and theme colour, and builds the named text styles on top.
 * The helpers pass their string to Copy, which turns single style props into one style list for
 * VLText. VLText merges that over its defaults and marks its children as nested through a context.
 */
import { type Ref, createContext, useContext } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { inTypeface } from '../../platform/screen/fonts';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';

const InsideText = createContext(false);

/** Text in the app's typeface. Inside another text it keeps that one's size, weight and colour. */
export function VLText({ style, ...text }: TextProps & { ref?: Ref<Text> }) {
  const { text: color } = useTheme();
  // Nested text gets no defaults, since setting them would override what it inherits from the
  // outer text. The caller's style is spread last and wins: a fontSize of 20 replaces the 16.
  const bodyText: TextStyle = useContext(InsideText) ? {} : { color, fontSize: 16, fontWeight: '400' };
  return (
    <InsideText value={true}>
      <Text
        aria-level={text.role === 'heading' ? 2 : undefined}
        {...text}
        style={inTypeface({ ...bodyText, ...StyleSheet.flatten(style) }, text.maxFontSizeMultiplier)}
      />
    </InsideText>
  );
}

interface CopyProps extends TextProps {
  ref?: Ref<Text>;
  text: string;
  color?: string;
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
}

/**
 * The single props come after style and so win over it. Those left out add no key, because a key
 * holding undefined would wipe out the default colour or size.
 */
export const Copy = ({ text, color, fontSize, fontWeight, style, ...rest }: CopyProps) => (
  <VLText
    {...rest}
    style={[
      style,
      color !== undefined && { color },
      fontSize !== undefined && { fontSize },
      fontWeight && { fontWeight },
    ]}
  >
    {text}
  </VLText>
);

/** An e-mail address that breaks before its "@" where it is too long for a line. */
export const breakable = (email: string) => email.replace('@', '\u200B@');

export const HelperText = ({ text }: { text: string }) => <Copy text={text} style={styles.helper} />;
export const BodyText = ({ text }: { text: string }) => <Copy text={text} style={styles.body} />;
/**
 * The heading role also makes VLText set level 2 for screen readers.
 */
export const Heading = ({ ref, text }: { ref?: Ref<Text>; text: string }) => (
  <Copy ref={ref} text={text} style={styles.heading} role="heading" />
);

/** The heading of a page. */
export const PageHeader = ({ text, textAlign = 'center' }: { text: string; textAlign?: TextStyle['textAlign'] }) => (
  <Copy text={text} style={[styles.pageHeader, { textAlign }]} role="heading" />
);

const styles = StyleSheet.create({
  helper: { color: VLColors.neutralCool7, fontSize: 13 },
  body: { fontSize: 20 },
  pageHeader: { color: VLColors.black, fontSize: 26, fontWeight: '300', marginBottom: 20 },
  heading: { color: VLColors.black, fontSize: 24, marginBottom: 20 },
});
