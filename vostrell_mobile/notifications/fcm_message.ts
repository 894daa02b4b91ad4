import type { Json } from '../../base/model';

/** What a push message says, and the one-time passcode in it. */
interface FcmMessage {
  body: string;
  code?: string;
}

/** The length of what stands before the passcode. */
const leadIn = 26;

/** Phones deliver the text in different places; nothing when none of them has one. */
export function readFcmMessage({ aps, notification, data }: Json): FcmMessage | undefined {
  const part = [isMap(aps) ? aps.alert : undefined, notification, data].find(isMap);
  if (typeof part?.body !== 'string') return undefined;
  const { body } = part;
  const code = body.toLowerCase().includes('verification code') ? body.slice(leadIn) : '';
  return { body, code: code || undefined };
}

const isMap = (value: unknown): value is Json =>
  typeof value === 'object' && value !== null && Object.keys(value).length > 0;
