import { useBloc } from '../../base/bloc_react';
import { navigator } from '../../base/navigator';
import { useSend } from '../common/use_send';
import { EffectiveDateUtility } from '../services/policies/effective_date';
import type { Driver } from '../services/policy_details/driver';
import { PolicyDetailsBloc } from '../services/policy_details/policy_details_bloc';
import { CreatePolicyChangeEvent, DriverBloc } from './driver_bloc';
import type { DriverFlowName } from './driver_change';
import { steps } from './navigation/steps';

/** Opens a change of the policy whose details show, and then the first page of the flow. */
export function useStartDriverChange() {
  const details = useBloc(PolicyDetailsBloc);
  const drivers = useBloc(DriverBloc);
  const send = useSend(drivers);

  return async (driverFlowName: DriverFlowName, driver?: Driver) => {
    const { agreement, data } = details.state;
    const start = {
      driverFlowName,
      driver,
      policyNumber: agreement?.displayNumber,
      policyState: data?.policySummary?.policyAddress?.state,
      policyDrivers: data?.drivers ?? [],
    };
    const created = await send(new CreatePolicyChangeEvent(start, EffectiveDateUtility.getEffectiveDate(data)));
    const first = driverFlowName === 'REMOVE_DRIVER' ? '/removeDriver' : '/driverInfo';
    await navigator.push(steps.pageOf(first, created.change));
    // However the flow ended, a call that it left under way must not hold up the next one.
    drivers.logout();
  };
}
