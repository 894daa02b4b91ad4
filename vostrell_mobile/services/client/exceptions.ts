import type { Json } from '../../../base/model';
import { generalMessage } from '../../settings';

const generalSystem = 'ExceptionMessage.GENERAL_SYSTEM';

/** The body that stands in where the service gave none that can be read. */
export const systemBody = (developerMessage: string): Json => ({
  developerMessage,
  message: generalMessage,
  messageCode: generalSystem,
});

interface Messages {
  message?: string;
  developerMessage?: string;
}

/** What every failed call ends in: its status and the body that came with it. */
export class MobileException extends Error {
  constructor(
    readonly statusCode: number,
    readonly body: Json,
    /** The service may have acted all the same: the call timed out, or its answer was lost on the way. */
    readonly isOutcomeUnknown = [408, 502, 504].includes(statusCode),
  ) {
    super(`The service answered ${statusCode}`);
    this.name = 'MobileException';
  }

  /** The texts of the answer. In a body that the app made itself only `message` is meant for people. */
  get messages(): Messages {
    const { message, developerMessage, messageCode } = this.body;
    return {
      message: textOf(message),
      developerMessage: messageCode === generalSystem ? undefined : textOf(developerMessage),
    };
  }

  toString(): string {
    return messageToShow(this.messages);
  }
}

/** The call went out, and nothing came back that says what became of it. */
export const lostAnswer = () => new MobileException(503, systemBody('unknown exception'), true);

/** The app did not ask the service, or was answered without what it asked for. */
export const notDone = (reason: string) => new MobileException(500, systemBody(reason));

/** Some of the service's refusals come inside a 200, with the status that they would have outside. */
export function unlessRefused(answer: Json): Json {
  const status = Number(answer.statusCode);
  if (status >= 400) throw new MobileException(status, answer);
  return answer;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** What a customer reads about a refused call. */
export const messageToShow = ({ developerMessage, message }: Messages): string =>
  developerMessage || message || generalMessage;

/** The same for whatever was thrown: only the service's own texts are shown. */
export const messageOfError = (error: unknown): string =>
  error instanceof MobileException ? error.toString() : generalMessage;

/** The service has judged what the customer entered. One that is down or doesn't accept the token has not. */
export const isRefusal = (error: unknown): error is MobileException =>
  error instanceof MobileException && !isOutage(error) && error.statusCode !== 401;

/** No answer, a time-out or trouble at the service: nothing that the customer did wrong. */
export function isOutage(responseOrError: unknown): boolean {
  const { statusCode = 0 } = Object(responseOrError);
  return statusCode === 408 || statusCode >= 500;
}

/**
 * Neither a yes nor a no: what was asked for may have been done, and a second try may do it twice. Whatever was thrown
 * by anything but a refusal leaves it open, such as an answer that cannot be read.
 */
export function isOutcomeUnknown(responseOrError: unknown): boolean {
  const { isOutcomeUnknown = responseOrError instanceof Error } = Object(responseOrError);
  return isOutcomeUnknown;
}
