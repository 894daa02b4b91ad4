import { useState } from 'react';
import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { showSuccess } from '../../../vostrell_ui/dialogs/confirmation_modal';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { isOutcomeUnknown } from '../../services/client/exceptions';
import { reloadAccount } from '../account_settings_bloc';
import { reloadPreferences } from '../preferences/preferences_bloc';
import {
  ChangePassword,
  ChangeUsername,
  ProfileInfoBloc,
  type ProfileInfoEvent,
  type Saved,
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
  const [isInDoubt, setIsInDoubt] = useState(false);
  async function change(event: ProfileInfoEvent, { reportAs, onSaved, leave }: Consequences) {
    const isOfCredentials = event instanceof ChangeUsername || event instanceof ChangePassword;
    const saved = await send(event, {
      onFailure(failure) {
        if (!isOutcomeUnknown(failure.cause)) return;
        setIsInDoubt(true);
        if (isOfCredentials) return;
        reloadAccount();
        reloadPreferences();
      },
    });
    Reports.fireAnalyticsEvent(typeof reportAs === 'string' ? reportAs : reportAs(saved), { parameters: { page } });
    onSaved(saved);
    if (!(await showSuccess({ color: VLColors.blue }))) return;
    if (leave) leave(saved);
    else navigator.pop();
  }
  return { change, isInDoubt };
}
