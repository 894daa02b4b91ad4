import type { Provided } from '../../base/bloc_react';
import { reportError } from '../../platform/outside_services/crash_reporting';
import { NotificationBloc } from './notification_bloc';

function listening() {
  const notifications = new NotificationBloc();
  notifications.init().catch(reportError);
  return notifications;
}

export const notificationHolders: Provided = [[NotificationBloc, listening]];
