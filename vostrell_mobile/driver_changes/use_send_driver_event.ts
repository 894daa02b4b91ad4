import { useBloc } from '../../base/bloc_react';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { useSend } from '../common/use_send';
import { generalChangeMessage } from '../policy_changes/failure_message';
import { DriverBloc, DriverErrorState, type DriverEvent, type DriverState } from './driver_bloc';

/** Sends a step of the change. A failure is shown to the customer and gives no state. */
export function useSendDriverEvent() {
  const send = useSend(useBloc(DriverBloc));
  return async (event: DriverEvent): Promise<DriverState | undefined> => {
    const outcome = await send(event);
    if (!(outcome instanceof DriverErrorState)) return outcome;
    void showAlert({ message: outcome.errorMessage ?? generalChangeMessage });
  };
}
