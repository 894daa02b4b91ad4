/*
 * Gives a preferences page its save and its check before leaving, joined by one flag that a save
 * with an unknown outcome raises and that stays up as long as the page lives.
 */
import { useState } from 'react';
import { useBloc } from '../../../base/bloc_react';
import { confirmLeaving } from '../../common/elements/cancel_wizard';
import { useSend } from '../../common/use_send';
import { isOutcomeUnknown } from '../../services/client/exceptions';
import { confirmLeavingInDoubt } from '../settings_form_page';
import {
  PreferencesBloc,
  type SaveMarketingPreferences,
  type UpdatePreferences,
  reloadPreferences,
} from './preferences_bloc';

/** Saves a page's choices. After a lost answer, leaving does not call them unsaved, and reads the record anew. */
export function useSavePreferences() {
  const send = useSend(useBloc(PreferencesBloc));
  const [isInDoubt, setIsInDoubt] = useState(false);

  const savePreferences = (event: UpdatePreferences | SaveMarketingPreferences) =>
    send(event, {
      onFailure(failure) {
        // The bloc puts the original error in the failure's cause; a plain refusal does not raise
        // the flag.
        if (isOutcomeUnknown(failure.cause)) setIsInDoubt(true);
      },
    });

  async function mayLeave() {
    if (!isInDoubt) return confirmLeaving();
    const isLeaving = await confirmLeavingInDoubt();
    // The reload first empties the bloc's data, so it waits until the customer has agreed to
    // leave.
    if (isLeaving) reloadPreferences();
    return isLeaving;
  }

  return { savePreferences, mayLeave };
}
