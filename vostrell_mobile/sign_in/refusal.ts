import { Failure } from '../../base/bloc';
import { isOutage, messageToShow } from '../services/client/exceptions';
import { generalMessage } from '../settings';

interface Answer {
  statusCode?: number;
  message?: string;
}

/** For an answer that is no success. Only a refusal is told in the service's words. */
export const failureOf = (answer: Answer) =>
  new Failure(isOutage(answer) ? generalMessage : messageToShow({ message: answer.message }), answer);

/** The service has judged what the customer entered. An outage costs no try. */
export const wasRefused = ({ cause }: Failure) => Object(cause).statusCode >= 400 && !isOutage(cause);
