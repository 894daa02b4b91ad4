import { useBloc, useBlocState } from '../../../base/bloc_react';
import { useSpinner } from '../../../vostrell_ui/dialogs/spinner';
import { LoginBloc } from '../log_in/login_bloc';
import { FupBloc } from '../recovery/fup_bloc';
import { RegBloc } from '../registration/reg_bloc';

/** Each flow has a holder of its own; the spinner stands while one is in one of these states. */
export function useFlowHolders(busyStates: readonly Function[]) {
  const [login, reg, fup] = [useBloc(LoginBloc), useBloc(RegBloc), useBloc(FupBloc)];
  const isBusy = (state: object) => busyStates.includes(state.constructor);
  const areBusy = [useBlocState(login, isBusy), useBlocState(reg, isBusy), useBlocState(fup, isBusy)];
  useSpinner(areBusy.includes(true));
  return { login, reg, fup };
}
