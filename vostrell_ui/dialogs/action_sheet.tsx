/*
 * Shows a sheet at the foot of the screen, from which the user picks an entry or cancels.
 * `showActionSheet` puts `ActionSheet` into an overlay and gives it a function that closes that
 * overlay; a pressed entry receives this function and decides itself when to call it. "Cancel"
 * stands in a group after the scrolling list, so it does not scroll away with the entries. All
 * looks come from `look`, one of two style sets chosen once when the module loads.
 */
import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showOverlay } from '../../base/overlay';
import { readFirst } from '../../platform/accessibility/screen_reader';
import { withRole } from '../../platform/accessibility/with_role';
import { pressable } from '../pressable';
import { Copy } from '../text/text';
import { hasAppleLook } from '../theme/apple_look';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';
import { DialogScroll } from './dialog_scroll';

export interface SheetEntry {
  text: string;
  /** A picture before the text. */
  leading?: ReactNode;
  /** Gets the function that closes the sheet; until it is called the sheet stays. */
  onPressed(close: () => void): void;
}

interface SheetOptions {
  /**
   * Also names the menu for a screen reader. When it is undefined there is no heading, and the
   * first entry is marked to be read first instead.
   */
  title?: string;
  /** What "Cancel" does instead of closing the sheet. */
  onCancel?(): void;
  /** Whether a tap beside it closes it. */
  dismissible?: boolean;
  /** Runs however it closes, also by Back. */
  onClose?(): void;
}

/** Slides a list of entries over the page; "Cancel" is always the last. The returned function closes it. */
export function showActionSheet(entries: readonly SheetEntry[], options: SheetOptions = {}) {
  const { dismissible = true, onClose } = options;
  // The arrow looks up `close` only when something is pressed, after `showOverlay` has returned.
  // Passing `close` itself would read it before it has a value.
  const close = showOverlay(<ActionSheet {...options} entries={entries} close={() => void close()} />, {
    dismissible,
    backCloses: true,
    at: 'bottom',
    onClose,
  });
  return close;
}

/** A choice among a few things of the customer's, which only an entry or "Cancel" ends. */
export const showAdaptiveBottomDrawer = (title: string, entries: readonly SheetEntry[], onCancel?: () => void) =>
  showActionSheet(entries, { title, onCancel, dismissible: false });

interface ActionSheetProps extends SheetOptions {
  entries: readonly SheetEntry[];
  close(): void;
}

/**
 * `onCancel` replaces `close` on the "Cancel" row and is given no way to close the sheet; a caller
 * can do that with the function `showActionSheet` returned. The index serves as key because the
 * entries are fixed once the sheet is shown.
 */
function ActionSheet({ title, entries, onCancel, close }: ActionSheetProps) {
  const { primary } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="menu" aria-label={title} style={[look.sheet, { paddingBottom: bottom + 8 }]}>
      <View style={look.group}>
        {title !== undefined && (
          <View style={look.heading}>
            <Copy {...readFirst} text={title} color={primary} fontWeight="700" style={look.centered} />
          </View>
        )}
        <DialogScroll style={look.list}>
          {entries.map(({ text, leading, onPressed }, index) => (
            <Row key={index} {...(title === undefined && index === 0 && readFirst)} onPressed={() => onPressed(close)}>
              {leading}
              <Copy text={text} color={hasAppleLook ? primary : VLColors.black} style={look.text} />
            </Row>
          ))}
        </DialogScroll>
      </View>
      <View style={look.group}>
        <Row onPressed={onCancel ?? close}>
          <Copy text="Cancel" color={VLColors.redAccent} fontWeight="700" style={[look.text, look.centered]} />
        </Row>
      </View>
    </View>
  );
}

/**
 * Takes only `ref`, `onPressed` and `children`, so of a spread `readFirst` nothing but a `ref` can
 * get through. The pressed style comes last in order to win over the row's own background.
 */
const Row = ({ ref, onPressed, children }: { ref?: Ref<View>; onPressed(): void; children: ReactNode }) => (
  <Pressable
    ref={ref}
    {...withRole('menuitem')}
    {...pressable(onPressed)}
    style={({ pressed }) => [styles.row, look.row, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
);

const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: VLColors.neutralCool3 };

/**
 * Each group is a rounded card of its own, and `overflow` cuts the rows off at its corners.
 * `flexShrink` lets a long list give way to the height limit, so that it scrolls instead of
 * pushing "Cancel" out.
 */
const apple = StyleSheet.create({
  sheet: { maxHeight: '85%', paddingHorizontal: 8, gap: 8 },
  group: { flexShrink: 1, borderRadius: 14, backgroundColor: '#F7F7F7', overflow: 'hidden' },
  heading: { padding: 14, ...line },
  centered: { textAlign: 'center' },
  list: {},
  row: { minHeight: 56, padding: 12, ...line },
  text: { flex: 1, fontSize: 20, textAlign: 'center' },
});

/**
 * Here the sheet itself has the background and the corners. The line goes under the list as a
 * whole, not under every row.
 */
const material = StyleSheet.create({
  sheet: {
    maxHeight: '85%',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: VLColors.white,
    overflow: 'hidden',
  },
  group: { flexShrink: 1 },
  heading: { padding: 16, ...line },
  centered: { textAlign: 'center' },
  list: line,
  row: { minHeight: 52, paddingVertical: 12, paddingHorizontal: 24 },
  text: { flex: 1, fontSize: 16 },
});

/**
 * Both sets need the same keys, since the components read them without asking which look is on;
 * that is why an empty `list` exists.
 */
const look = hasAppleLook ? apple : material;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  pressed: { backgroundColor: VLColors.neutralCool1 },
});
