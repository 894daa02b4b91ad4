import { showOverlay } from '../../../base/overlay';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { AdaptiveModal } from '../../../vostrell_ui/dialogs/adaptive_modal';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { goBackTo } from '../../services/session';
import { settings } from '../../settings';
import { callNumber } from '../call_number';
import { mayHaveGoneThrough } from '../may_have_gone_through';

const phone = settings.phone.claimsAndRoadside;

const notSent = {
  title: 'Cancel your request for Roadside Assistance?',
  message:
    'By canceling your request all data will be lost and you will return to the main screen \n \nIf you prefer to call in your request, press the call button below.',
};
const inDoubt = {
  title: 'Leave Roadside Assistance?',
  message: mayHaveGoneThrough(
    'your request',
    `Leaving does not cancel it. Please call ${phone} to check whether help is on its way.`,
  ),
};

/** "Cancel" on the pages of a roadside request, which offers to call instead. */
export const CancelRoadsideButton = (request: { mayBeSent?: boolean }) => (
  <TextButton text="Cancel" color={VLColors.teal} onPressed={() => askToCancelRoadside(request)} />
);

export function askToCancelRoadside({ mayBeSent }: { mayBeSent?: boolean }) {
  const { title, message } = mayBeSent ? inDoubt : notSent;
  const leave = () => {
    if (close()) goBackTo();
  };
  const call = async () => {
    if (await callNumber(phone)) leave();
  };
  const close = showOverlay(
    <AdaptiveModal
      title={title}
      actions={[
        { text: 'OK', onPressed: leave },
        { text: 'GO BACK', onPressed: () => void close() },
        { text: 'CALL', onPressed: () => void call() },
      ]}
    >
      {message}
    </AdaptiveModal>,
    { backCloses: true },
  );
}
