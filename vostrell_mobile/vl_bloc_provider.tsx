import { appHolders } from '../base/bloc_react';
import { placesHolders } from './common/places/holders';
import { homeHolders } from './home/routes';
import { inactivityHolders } from './inactivity/holders';
import { notificationHolders } from './notifications/holders';
import { policiesHolders } from './policies/routes';
import { serviceHolders } from './services/holders';
import { signInHolders } from './sign_in/routes';

/** The holders that live as long as the app; each is made when it is first looked up. */
export const provideHolders = () =>
  appHolders.provide([
    ...serviceHolders,
    ...signInHolders,
    ...homeHolders,
    ...policiesHolders,
    ...inactivityHolders,
    ...notificationHolders,
    ...placesHolders,
  ]);
