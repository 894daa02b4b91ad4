import { showOverlay } from '../../../base/overlay';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { AdaptiveModal } from '../../../vostrell_ui/dialogs/adaptive_modal';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { goBackTo } from '../../services/session';
import { settings } from '../../settings';
import { callNumber } from '../call_number';

/** "Cancel" on the pages of a roadside request, which offers to call instead. */
export const CancelRoadsideButton = () => (
  <TextButton text="Cancel" color={VLColors.teal} onPressed={askToCancelRoadside} />
);

export function askToCancelRoadside() {
  const leave = () => {
    if (close()) goBackTo();
  };
  const call = async () => {
    if (await callNumber(settings.phone.claimsAndRoadside)) leave();
  };
  const close = showOverlay(
    <AdaptiveModal
      title="Cancel your request for Roadside Assistance?"
      actions={[
        { text: 'OK', onPressed: leave },
        { text: 'GO BACK', onPressed: () => void close() },
        { text: 'CALL', onPressed: () => void call() },
      ]}
    >
      {
        'By canceling your request all data will be lost and you will return to the main screen \n \nIf you prefer to call in your request, press the call button below.'
      }
    </AdaptiveModal>,
    { backCloses: true },
  );
}
