import { useSend } from '../../common/use_send';
import { reportChange } from '../../policy_changes/pending_change';
import {
  type RateChoices,
  type UpdateCoverages,
  type ViewManageCoveragesBloc,
  coveragesUpdated,
} from './view_manage_coverages_bloc';

/** Has choices rated. The customer is told of a failure, and the insurer once the service knows of the change. */
export function useRate(bloc: ViewManageCoveragesBloc) {
  const send = useSend(bloc);
  return (event: UpdateCoverages | RateChoices, onFailed?: () => void) =>
    send(event, {
      onFailure() {
        if (bloc.state.policyChangeId) reportChange('UNSUCCESSFUL_POLICY_CHANGE', bloc.state, coveragesUpdated);
        onFailed?.();
      },
    });
}
