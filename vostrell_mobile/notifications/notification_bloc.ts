import { Bloc } from '../../base/bloc';
import type { Json } from '../../base/model';
import { reportError } from '../../platform/outside_services/crash_reporting';
import { pushMessaging } from '../../platform/outside_services/push_messaging';
import { copyToClipboard } from '../../platform/phone/clipboard';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { readFcmMessage } from './fcm_message';

/** A passcode came with a push message. */
class PasscodeReceived {
  constructor(readonly message: string) {}
}

class NotificationState {
  constructor(readonly message?: string) {}
}
/** Carries the passcode for the page that asks for it. */
export class PushNotificationReceived extends NotificationState {}

const second = 1000;

/** Receives push messages from its first look-up on; until then the customer is not asked for the permission. */
export class NotificationBloc extends Bloc<PasscodeReceived, NotificationState> {
  get initialState() {
    return new NotificationState();
  }

  async *mapEventToState({ message }: PasscodeReceived) {
    yield this.initialState; // so that the same passcode counts when it is sent again
    yield new PushNotificationReceived(message);
  }

  async init() {
    await pushMessaging.receive((message, inForeground) => this.handle(message as Json, inForeground));
  }

  private async handle(raw: Json, inForeground: boolean) {
    const message = readFcmMessage(raw);
    if (!message) return;
    const { body, code } = message;
    const passOn = () => code && this.add(new PasscodeReceived(code));
    if (code) copyToClipboard(code).catch(reportError);
    if (!inForeground)
      setTimeout(passOn, second); // the page that asks for it may still be opening
    else if (await showAlert({ message: body })) passOn();
  }
}
