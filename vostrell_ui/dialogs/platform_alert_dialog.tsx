import { ask } from '../../base/overlay';
import { hasAppleLook } from '../theme/apple_look';
import { VLColors } from '../theme/colors';
import { AdaptiveModal } from './adaptive_modal';

interface PlatformAlertDialog {
  title?: string;
  message: string;
  confirmText?: string;
  /** Without it the dialog only informs. */
  cancelText?: string;
  /** Whether a tap beside it closes it; on iPhones only a button does. */
  dismissible?: boolean;
  /** Whether Back closes it. */
  backCloses?: boolean;
}

/** Informs or asks. True is the confirming button and nothing else; undefined when it was closed without an answer. */
export const showAlert = ({
  title,
  message,
  confirmText = 'OK',
  cancelText,
  dismissible = !hasAppleLook,
  backCloses = true,
}: PlatformAlertDialog): Promise<boolean | undefined> =>
  ask<boolean>(
    answer => (
      <AdaptiveModal
        title={title}
        actions={[
          ...(cancelText ? [{ text: cancelText, color: VLColors.red, onPressed: () => answer(false) }] : []),
          { text: confirmText, onPressed: () => answer(true) },
        ]}
      >
        {message}
      </AdaptiveModal>
    ),
    { dismissible, backCloses },
  );
