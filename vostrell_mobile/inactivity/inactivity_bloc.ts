import { Bloc } from '../../base/bloc';
import { onReturnToApp } from '../../platform/phone/app_state';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { endSession } from '../services/session';
import { settings } from '../settings';

/** The signed-in customer used the app. */
export class StillHere {
  readonly kind = 'StillHere';
}

/** Signs a customer out who has not used the app for a while. */
export class InactivityBloc extends Bloc<StillHere, undefined> {
  private timer?: ReturnType<typeof setTimeout>;
  /** Phones stop timers while the app is in the background, so the clock counts too. */
  private end = Infinity;

  constructor() {
    super();
    onReturnToApp(() => this.isOverdue && this.timeOut());
  }

  get initialState() {
    return undefined;
  }

  async *mapEventToState(): AsyncGenerator<undefined> {
    if (this.isOverdue) await this.timeOut();
    else this.startTimer();
  }

  logout() {
    super.logout();
    this.stopTimer();
  }

  private get isOverdue() {
    return Date.now() >= this.end;
  }

  private startTimer() {
    this.stopTimer();
    const time = settings.inactivitySeconds * 1000;
    this.end = Date.now() + time;
    this.timer = setTimeout(() => this.timeOut(), time);
  }

  private stopTimer() {
    clearTimeout(this.timer);
    this.end = Infinity;
  }

  private async timeOut() {
    this.stopTimer();
    await endSessionSaying('You have been logged out due to inactivity.');
  }
}

/** For a session that the customer did not end. */
export async function endSessionSaying(message: string) {
  await endSession();
  void showAlert({ message, dismissible: true });
}
