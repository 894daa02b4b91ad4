import { type Class, type Fields, type Json, Model, number, text } from '../../base/model';
import { MobileException } from './exceptions';

/** The model of an answer that may also be a refusal: then it has the status and the service's messages. */
export function ServiceResponse<F extends Fields>(fields: F) {
  return Object.assign(Model({ ...fields, statusCode: number, message: text, developerMessage: text }), {
    fromException<T>(this: Class<T>, { statusCode, messages }: MobileException): T {
      return new this({ statusCode, ...messages });
    },
  });
}

interface ResponseModel {
  fromJson<T>(this: Class<T>, json: unknown): T;
  fromException<T>(this: Class<T>, exception: MobileException): T;
}

/**
 * Waits for the call and makes the model of its answer: with `ok` as its status when the service agreed, with the
 * service's messages when it refused. Any other error is thrown on.
 */
export async function respond<T extends object>(
  model: Class<T> & ResponseModel,
  ok: number,
  call: Promise<Json>,
): Promise<T> {
  try {
    return new model({ ...model.fromJson(await call), statusCode: ok });
  } catch (error) {
    if (error instanceof MobileException) return model.fromException(error);
    throw error;
  }
}
