/*
 * Starts a roadside assistance request from the action bar by the shortest way open. The loaded
 * agreements are narrowed to candidates: a single one is started directly, while several are
 * evaluated and offered on a selection page. Whatever opens no page ends in the offer to call.
 */
import { useBloc } from '../../../base/bloc_react';
import { ActionBarItem } from '../../../vostrell_ui/frame/base_scroll_action_bar';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import type { Agreement } from '../../services/policies/agreement';
import { PoliciesBloc } from '../../services/policies/policies_bloc';
import { EvaluateRSACandidates, PolicyDetailsBloc } from '../../services/policy_details/policy_details_bloc';
import { signedInCustomer } from '../../services/signed_in_customer';
import { steps } from '../steps';
import { showCallAssistanceDialog } from './call_assistance_dialog';
import { useRsaStart } from './use_rsa_start';

/**
 * Both conditions must hold; other agreements count neither toward the choice nor toward the
 * direct start.
 */
const isCandidate = ({ system, lineOfBusiness }: Agreement) =>
  system === 'POLICY_CENTER' && lineOfBusiness === 'Personal Auto';

/** The shortcut to roadside assistance, above the policies and above the claims. */
export function RsaLaunch({ collection }: { collection: 'Policy' | 'Claims' }) {
  const policies = useBloc(PoliciesBloc);
  const send = useSend(useBloc(PolicyDetailsBloc));
  const start = useRsaStart();

  // Returns whether the selection page was opened, which `launch` uses to decide about the phone.
  const offerChoice = async (candidates: readonly Agreement[]) => {
    const { ecn } = signedInCustomer();
    const { rsaMap } = await send(
      new EvaluateRSACandidates(candidates.map(({ displayNumber }) => ({ ecn, agreementNumber: displayNumber }))),
    );
    // An empty result would leave the selection page without a single policy to list.
    if (Object.keys(rsaMap).length === 0) return false;
    // Passes the agreements along with their evaluation, so the page works on the same set that
    // was evaluated.
    steps.open('/rsaPolicySelect', { agreements: candidates, rsaMap });
    return true;
  };

  const launch = async () => {
    Reports.fireAnalyticsEvent(`Roadside_Assistance_${collection}_scroll_collection`, {
      parameters: { page: `Roadside Assistance - ${collection} scroll collection` },
    });
    // Agreements not yet loaded count as none, so a tap at that time leads to the call dialog.
    const candidates = policies.state.data?.agreements?.filter(isCandidate) ?? [];
    const [first, second] = candidates;
    // A second candidate decides: two or more go to the choice, one goes straight to `start`, and
    // with none the value is undefined, which counts as not opened.
    const hasOpened = second ? await offerChoice(candidates) : first && (await start(first));
    if (!hasOpened) await showCallAssistanceDialog();
  };

  return <ActionBarItem icon="roadside" label={'Roadside\nassistance'} onPressed={launch} />;
}
