import { appHolders } from '../base/bloc_react';
import { inactivityHolders } from './inactivity/holders';
import { serviceHolders } from './services/holders';
import { logInHolders } from './sign_in/log_in/holders';
import { telemetryHolders } from './telemetry/holders';

/** The holders that the first screen needs; the others come with `later_features.ts`. */
export const provideFirstHolders = () =>
  appHolders.provide([...serviceHolders, ...logInHolders, ...inactivityHolders, ...telemetryHolders]);
