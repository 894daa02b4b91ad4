import {
  type Class,
  type Field,
  type Fields,
  type Json,
  Model,
  local,
  number,
  object,
  text,
} from '../../../base/model';
import { reportError } from '../../../platform/outside_services/crash_reporting';
import { MobileException, lostAnswer } from './exceptions';

/** The model of an answer that may also be a refusal: then it has the status and the service's messages. */
export function ServiceResponse<F extends Fields>(fields: F) {
  const refusal = { statusCode: number, message: text, developerMessage: text, isOutcomeUnknown: local<boolean>() };
  return Object.assign(Model({ ...fields, ...refusal }), {
    fromException<T>(this: Class<T>, { statusCode, messages, isOutcomeUnknown }: MobileException): T {
      return new this({ statusCode, isOutcomeUnknown, ...messages });
    },
  });
}

interface ResponseModel {
  fromJson<T>(this: Class<T>, json: unknown): T;
  fromException<T>(this: Class<T>, exception: MobileException): T;
}

/**
 * Waits for the call and makes the model of its answer: with `ok` as its status when the service agreed, with the
 * service's messages when it refused. An answer that cannot be read says as little as a lost one.
 */
export const respond = <T extends object>(model: Class<T> & ResponseModel, ok: number, call: Promise<Json>) =>
  orRefusal(
    model,
    call.then(body => new model({ ...model.fromJson(body), statusCode: ok })),
  );

/** The same for a call whose answer says nothing but that the service agreed. */
export const acknowledge = <T extends object>(model: Class<T> & ResponseModel, ok: number, call: Promise<Json>) =>
  orRefusal(
    model,
    call.then(() => new model({ statusCode: ok })),
  );

async function orRefusal<T extends object>(model: Class<T> & ResponseModel, answer: Promise<T>): Promise<T> {
  try {
    return await answer;
  } catch (error) {
    if (error instanceof MobileException) return model.fromException(error);
    reportError(error);
    return model.fromException(lostAnswer());
  }
}

/** An object whose entries stand in the body itself; not when the body has the entry named by `unless` instead. */
export function flat<T extends { toJson(): Json }>(type: () => Class<T>, unless?: string): Field<T | undefined> {
  const field = object(type);
  return { ...field, read: (_, json) => (unless && json[unless] ? undefined : field.read(json, json)) };
}
