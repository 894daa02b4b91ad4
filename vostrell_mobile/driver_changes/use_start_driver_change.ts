import { useState } from 'react';
import { useBloc } from '../../base/bloc_react';
import { useSend } from '../common/use_send';
import { EffectiveDateUtility } from '../services/policies/effective_date';
import type { Driver } from '../services/policy_details/driver';
import { PolicyDetailsBloc } from '../services/policy_details/policy_details_bloc';
import { CreatePolicyChange, DriverBloc } from './driver_bloc';
import type { DriverFlowName } from './driver_change';
import { steps } from './navigation/steps';

/** Opens a change of the policy whose details show, and then the first page of the flow. */
export function useStartDriverChange() {
  const details = useBloc(PolicyDetailsBloc);
  const [bloc, renew] = useState(() => new DriverBloc());
  const send = useSend(bloc);

  return async (driverFlowName: DriverFlowName, driver?: Driver) => {
    const { agreement, data } = details.state;
    const start = {
      driverFlowName,
      driver,
      policyNumber: agreement?.displayNumber,
      policyState: data?.policySummary?.policyAddress?.state,
      policyDrivers: data?.drivers ?? [],
    };
    await send(new CreatePolicyChange(start, EffectiveDateUtility.getEffectiveDate(data)));
    steps.open(driverFlowName === 'REMOVE_DRIVER' ? '/removeDriver' : '/driverInfo', bloc);
    renew(new DriverBloc()); // a call that this flow leaves under way must not hold up the next one
  };
}
