import type { Json } from '../../../base/model';
import { reportError } from '../../../platform/outside_services/crash_reporting';
import { AppSettingsProvider } from '../app_settings';
import { Tokens } from '../identity/tokens';

/**
 * The customer's tokens, shared by all calls. The app always starts signed out, so the set in memory is the one
 * that counts; the secure store has a copy.
 */
class TokenStore {
  tokens?: Tokens;
  /** Counts the sign-outs: an answer that belongs to an earlier session stores nothing. */
  session = 0;
  private writing = Promise.resolve();

  /** Takes over the tokens of an answer; an absent one leaves the held one. */
  async keep(answered: Json, session = this.session) {
    if (session !== this.session) return;
    const { accessToken, refreshToken, eatExpiry, ertExpiry } = Tokens.fromJson(answered);
    await this.replace((this.tokens ?? new Tokens({})).copyWith({ accessToken, refreshToken, eatExpiry, ertExpiry }));
  }

  async replace(tokens: Tokens) {
    this.tokens = tokens;
    await this.write(JSON.stringify(tokens));
  }

  async clear() {
    this.session++;
    this.tokens = undefined;
    await this.write(undefined);
  }

  /** One write at a time, so that a slow one cannot bring back what was deleted after it. */
  private write(text: string | undefined) {
    this.writing = this.writing.then(() => AppSettingsProvider.saveValue('tokens', text)).catch(reportError);
    return this.writing;
  }
}

export const tokenStore = new TokenStore();
