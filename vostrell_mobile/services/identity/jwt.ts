import type { Json } from '../../../base/model';

/** The payload of a token; its signature is not checked. */
export function decodeJWT(token: string): Json | undefined {
  const parts = token.split('.');
  if (parts.length !== 3) return void console.debug('Invalid JWT length');
  try {
    const bytes = atob(parts[1].replaceAll('-', '+').replaceAll('_', '/'));
    const payload = JSON.parse(new TextDecoder().decode(Uint8Array.from(bytes, byte => byte.charCodeAt(0))));
    if (payload?.constructor === Object) return payload;
  } catch {
    // the error would show pieces of the token
  }
  console.debug('Invalid JWT format');
}
