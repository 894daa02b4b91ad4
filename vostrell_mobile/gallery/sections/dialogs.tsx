import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { showActionSheet, showAdaptiveBottomDrawer } from '../../../vostrell_ui/dialogs/action_sheet';
import { showSuccess } from '../../../vostrell_ui/dialogs/confirmation_modal';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { showSnackBar } from '../../../vostrell_ui/dialogs/snack_bar';
import { showSpinner } from '../../../vostrell_ui/dialogs/spinner';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { CancelRoadsideButton } from '../../common/elements/cancel_roadside';
import { confirmLeaving } from '../../common/elements/cancel_wizard';
import { AppRatingRemoteConfig, askForRating } from '../../common/rating/app_rating';

const entries = ['Call us', 'Write to us'].map(text => ({ text, onPressed: (close: () => void) => close() }));
const demonstrations: Record<string, () => unknown> = {
  Notice: () => showAlert({ message: 'Your changes were saved.' }),
  'Notice at the foot': () => showSnackBar({ message: 'Your card was saved.', color: VLColors.green25 }),
  Question: confirmLeaving,
  Sheet: () => showActionSheet(entries),
  'Sheet with a title': () => showAdaptiveBottomDrawer('How can we help?', entries),
  'Sign of success': () => showSuccess(),
  'Question for a rating': () =>
    askForRating({
      title: 'Enjoying the app?',
      message: 'Tell us how we are doing.',
      config: new AppRatingRemoteConfig({ shouldShowAppStore: true, shouldShowOpinionLab: true }),
    }),
  Spinner: () => setTimeout(showSpinner(), 2000),
};

export const Dialogs = () => (
  <>
    {Object.entries(demonstrations).map(([text, show]) => (
      <VLOutlineButton key={text} text={text} onPressed={() => void show()} />
    ))}
    <CancelRoadsideButton />
  </>
);
