/*
 * Draws the body of a dialog: an optional title, a message or other content, and buttons.
 * `AdaptiveModal` puts title and content into `DialogScroll` and the buttons after it, so that a
 * long text scrolls while the buttons stay in place. It keeps no open or closed state; whatever an
 * action should end, its `onPressed` has to end. `DialogButton` and `dialogBox` let dialogs with
 * another layout share the same look.
 */
import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { readFirst } from '../../platform/accessibility/screen_reader';
import { FadingButton } from '../buttons/fading_button';
import { Copy, VLText } from '../text/text';
import { hasAppleLook } from '../theme/apple_look';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';
import { DialogScroll } from './dialog_scroll';

interface DialogAction {
  /**
   * Also the React key of the button, so the actions of one dialog need different texts.
   */
  text: string;
  onPressed(): void;
  color?: string;
}

interface AdaptiveModalProps {
  /**
   * Marked to be read first. Without it a plain string as content gets the mark; other content
   * gets none here and has to bring its own.
   */
  title?: string;
  /** Text, or whatever the dialog holds. */
  children: ReactNode;
  /**
   * An empty list draws no button area at all. With the Apple look two actions share a row, while
   * three or more are stacked.
   */
  actions?: readonly DialogAction[];
}

/** The body of a dialog, for `ask` and `showOverlay`. */
export function AdaptiveModal({ title, children, actions = [] }: AdaptiveModalProps) {
  // The title labels the dialog and the content describes it. Without a title the content becomes
  // the label and the description is left out, so the same text does not serve twice.
  const titleId = useId();
  const contentId = useId();
  return (
    <View
      role="alertdialog"
      aria-modal
      aria-labelledby={title ? titleId : contentId}
      aria-describedby={title ? contentId : undefined}
      style={look.dialog}
    >
      <DialogScroll contentContainerStyle={look.content}>
        <View style={look.gap}>
          {title ? <Copy {...readFirst} nativeID={titleId} text={title} style={look.title} role="heading" /> : null}
          <View nativeID={contentId}>
            {typeof children === 'string' ? (
              <VLText {...(!title && readFirst)} style={look.message}>
                {children}
              </VLText>
            ) : (
              children
            )}
          </View>
        </View>
      </DialogScroll>
      {actions.length > 0 && (
        <View style={hasAppleLook && actions.length > 2 ? look.stacked : look.actions}>
          {actions.map(action => (
            <DialogButton key={action.text} {...action} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Without a `color` the theme's primary one is used. Enlarged system text stops at three times the
 * style's size, so 14 grows to 42 at most.
 */
export function DialogButton({ text, onPressed, color }: DialogAction) {
  const { primary } = useTheme();
  return (
    <FadingButton onPressed={onPressed} style={look.action}>
      <Copy
        text={text}
        color={color ?? primary}
        maxFontSizeMultiplier={3} // "GO BACK" still fits
        style={look.actionText}
      />
    </FadingButton>
  );
}

/**
 * Each button has its own hairline border, and the negative margin of half a hairline on every
 * side lays neighbouring borders over each other: at 0.5 wide, two margins of -0.25 make one line
 * out of two. The dialog's `overflow` cuts off what sticks out at the edge.
 */
const apple = StyleSheet.create({
  dialog: { width: 270, maxHeight: '85%', borderRadius: 14, backgroundColor: '#F7F7F7', overflow: 'hidden' },
  content: { paddingVertical: 20, paddingHorizontal: 16 },
  gap: { gap: 6 },
  title: { fontSize: 17, fontWeight: '600', textAlign: 'center' },
  message: { fontSize: 14, lineHeight: 18, textAlign: 'center' },
  actions: { flexDirection: 'row', flexWrap: 'wrap' },
  stacked: {},
  action: {
    flexGrow: 1,
    flexBasis: 'auto',
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: VLColors.neutralCool3,
    margin: -StyleSheet.hairlineWidth / 2,
  },
  actionText: { fontSize: 16, fontWeight: '500', textAlign: 'center' },
});

/**
 * The width is 88% up to a limit: 352 out of 400, but 420 out of 600. `stacked` is read only with
 * the Apple look and stands here to keep the keys of both sets equal.
 */
const material = StyleSheet.create({
  dialog: {
    width: '88%',
    maxWidth: 420,
    maxHeight: '85%',
    borderRadius: 8,
    backgroundColor: VLColors.white,
    boxShadow: '0 8px 28px #0004',
  },
  content: { paddingTop: 24, paddingBottom: 12, paddingHorizontal: 24 },
  gap: { gap: 16 },
  title: { fontSize: 20, fontWeight: '600' },
  message: { fontSize: 16, lineHeight: 21 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', padding: 8, gap: 8 },
  stacked: {},
  action: { minWidth: 64, minHeight: 44, paddingVertical: 8, paddingHorizontal: 12, justifyContent: 'center' },
  actionText: { fontSize: 14, fontWeight: '700', textAlign: 'center' },
});

const look = hasAppleLook ? apple : material;

/** For dialogs that lay themselves out. */
export const dialogBox = look.dialog;
