/*
 * Offers the ways to get help with damage: a claim in the app, a glass claim on the web, and the
 * roadside button that the caller passes in. Commercial customers miss the first but keep the
 * others.
 */
import type { ReactNode } from 'react';
import { useBloc } from '../../../base/bloc_react';
import { ActionBarItem, BaseScrollActionBar } from '../../../vostrell_ui/frame/base_scroll_action_bar';
import { launchURL } from '../../common/links';
import { PoliciesBloc } from '../../services/policies/policies_bloc';
import { settings } from '../../settings';
import { isCarOrProperty, startClaim } from '../start/start_claim';

const startGlassClaim = () =>
  launchURL(`${settings.web.glassClaim}?ClientTag=${settings.keys.glassClientTag}&mobileapp=true`, {
    analyticsText: 'glassClaimClaimsScrollCollection',
    parameters: { page: 'Glass Claim - Claims scroll collection' },
  });

export function ClaimsActionBar({
  isCommercial,
  roadsideButton,
}: {
  isCommercial: boolean;
  roadsideButton: ReactNode;
}) {
  const policies = useBloc(PoliciesBloc);
  // Reads the policies at the tap, so those that load after the bar was drawn still count.
  const start = () => startClaim(policies.state.data?.agreements?.filter(isCarOrProperty), '/claimPolicySelect');
  return (
    <BaseScrollActionBar>
      {!isCommercial && <ActionBarItem icon="claim" label="Start a claim" onPressed={start} />}
      <ActionBarItem icon="glass" label={'Start a glass\nclaim'} onPressed={startGlassClaim} />
      {roadsideButton}
    </BaseScrollActionBar>
  );
}
