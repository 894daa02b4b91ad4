import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { showSuccess } from '../../../vostrell_ui/dialogs/confirmation_modal';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { generalMessage } from '../../settings';
import { reloadAccount } from '../account_settings_bloc';
import {
  ChangeInDoubt,
  ProfileInfoBloc,
  type ProfileInfoEvent,
  type Saved,
  UpdatePasswordEvent,
  UpdateUsernameEvent,
} from '../profile_info_bloc';

interface Consequences {
  /** Names the success for analytics. */
  reportAs: string | ((saved: Saved) => string);
  /** Tells the rest of the app. */
  onSaved(saved: Saved): void;
  /** Follows the sign of success; closes the page unless said otherwise. */
  leave?(saved: Saved): void;
}

/** Sends a change. A failure is told and the page stays with its entries; a success is shown and the page is left. */
export function useProfileChange(page: string) {
  const send = useSend(useBloc(ProfileInfoBloc));
  return async (change: ProfileInfoEvent, { reportAs, onSaved, leave }: Consequences) => {
    const outcome = await send(change);
    if (outcome instanceof ChangeInDoubt) return warnOfLostAnswer(change);
    const { saved, errorMessage } = outcome;
    if (!saved) return void showAlert({ message: errorMessage ?? generalMessage });
    Reports.fireAnalyticsEvent(typeof reportAs === 'string' ? reportAs : reportAs(saved), { parameters: { page } });
    onSaved(saved);
    if (!(await showSuccess({ color: VLColors.blue }))) return;
    if (leave) leave(saved);
    else navigator.pop();
  };
}

function warnOfLostAnswer(change: ProfileInfoEvent) {
  const warn = (check: string) =>
    void showAlert({ message: mayHaveGoneThrough('your change', `Please check ${check}.`) });
  if (change instanceof UpdateUsernameEvent) return warn('whether you can log in with your new username');
  if (change instanceof UpdatePasswordEvent) return warn('whether you can log in with your new password');
  reloadAccount();
  warn('your profile information in Account Settings');
}
