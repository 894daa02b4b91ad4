/*
 * Supplies the shared layout of pages that show account details: a green frame around a scrolling
 * body, headings with an icon, and rows with a title on the left and an amount on the right.
 * ReadingPage goes outside, an Entry groups what belongs together, and headings and rows go inside
 * it. These parts keep no state and handle no presses.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

interface ReadingPageProps {
  /**
   * Handed to ActionView as the title of the page.
   */
  pageTitle: string;
  /** Whether a green band closes the page. */
  hasBand?: boolean;
  children: ReactNode;
}

/** The frame of the pages that only tell about an account. */
export const ReadingPage = ({ pageTitle, hasBand, children }: ReadingPageProps) => (
  <ActionView
    pageTitle={pageTitle}
    color={VLColors.green}
    statusBarBrightness="dark"
    bottomBar={hasBand ? <Band /> : undefined}
  >
    <DefaultPageScroll insets={styles.page}>{children}</DefaultPageScroll>
  </ActionView>
);

/**
 * The bottom padding is 10 plus the device's bottom inset, so an inset of 34 gives 44. The logo
 * stays above the system's own area while the green still fills it.
 */
const Band = () => (
  <View style={[styles.band, { paddingBottom: 10 + useSafeAreaInsets().bottom }]}>
    <Icon name="logo" size={30} color={VLColors.white} />
  </View>
);

/** One of several entries, with a rule below. */
export const Entry = ({ children }: { children: ReactNode }) => <View style={styles.entry}>{children}</View>;

/**
 * The text takes the spare width, which pushes the forward icon to the right edge. The heading
 * role lets screen readers announce it as one.
 */
export const IconHeading = ({ icon, text, leadsOn }: { icon: IconName; text: string; leadsOn?: boolean }) => (
  <View style={[styles.row, styles.heading]}>
    <Icon name={icon} size={32} />
    <Copy text={text} fontSize={20} fontWeight="600" color={VLColors.green} role="heading" style={styles.rest} />
    {leadsOn && <Icon name="forward" size={30} />}
  </View>
);

/**
 * Notes that are undefined or empty are skipped, so callers can pass optional fields as they are:
 * [undefined, 'Paid'] draws one line.
 */
interface AmountRowProps {
  title: string;
  /** The small lines under the title. */
  notes?: readonly (string | undefined)[];
  /**
   * When left out it becomes an empty text, and the right column is still drawn.
   */
  amount?: string;
  /**
   * A missing or empty date draws no line under the amount.
   */
  date?: string;
  /**
   * Draws the forward icon and nothing more; the row does not become pressable by it.
   */
  leadsOn?: boolean;
}

/** A bill, a payment or a document. */
export const AmountRow = ({ title, notes = [], amount = '', date, leadsOn }: AmountRowProps) => (
  <View style={styles.row}>
    <View style={[styles.rest, styles.top]}>
      <Copy text={title} fontWeight="600" color={VLColors.green} />
      {notes.map((note, index) => (note ? <Note key={index} text={note} /> : null))}
    </View>
    <View style={[styles.end, styles.top]}>
      <Copy text={amount} fontWeight="600" />
      {date ? <Note text={date} style={styles.date} /> : null}
    </View>
    {leadsOn && <Icon name="forward" size={30} />}
  </View>
);

export const Note = ({ text, style }: { text: string; style?: TextStyle }) => (
  <Copy text={text} fontSize={13} color={VLColors.accessibleGray} style={style} />
);

/**
 * In a row, "rest" takes the width that "end" leaves, and "end" stops at 45%, so a long amount
 * wraps before it crowds out the title. "top" overrides the row's centring for both columns, while
 * the forward icon stays centred.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: 20 },
  band: { alignItems: 'center', paddingTop: 10, backgroundColor: VLColors.green },
  entry: { gap: 10, paddingVertical: 15, borderBottomWidth: 1, borderColor: VLColors.neutralCool1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  heading: { minHeight: 44 },
  rest: { flex: 1 },
  top: { alignSelf: 'flex-start', gap: 2 },
  end: { maxWidth: '45%', alignItems: 'flex-end' },
  date: { textAlign: 'right' },
});
