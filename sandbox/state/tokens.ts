/*
 * Hands out and checks the tokens of a sign-in, all held in memory. A challenge stores the
 * customer number under a prt until the passcode comes; issue then gives an access and a refresh
 * token along with an identity token. holder resolves an access token to its customer, and renew
 * trades a refresh token for a new pair.
 */
import { randomUUID } from 'node:crypto';
import type { Customer } from './records';

const hour = 3600;
const now = () => Math.floor(Date.now() / 1000);

interface Grant {
  ecn: string;
  /** Seconds since the epoch. */
  expiry: number;
}

/**
 * Unknown and expired tokens both give undefined. The comparison is strict, so a grant with a life
 * of 0 is expired from the start.
 */
const holder = (grants: Map<string, Grant>, token = ''): string | undefined => {
  const grant = grants.get(token);
  return grant && grant.expiry > now() ? grant.ecn : undefined;
};

/** The tokens that are out. A refresh token is good for one refresh. */
export class Tokens {
  /** Seconds that an access token lives, from a sign-in or from a refresh. */
  life = hour;
  refreshedLife = hour;

  /**
   * Separate maps keep a refresh token from passing as an access token.
   */
  private readonly access = new Map<string, Grant>();
  private readonly refresh = new Map<string, Grant>();
  /** Sign-ins that wait for their passcode. */
  private readonly waiting = new Map<string, string>();

  issue(customer: Customer) {
    const pair = this.pair(customer.ecn, this.life);
    return { ...this.challenge(customer), ...pair, idt: identityToken(customer, pair.eatExpiry) };
  }

  /** All that a sign-in gets before its passcode. */
  challenge({ ecn }: Customer) {
    const prt = randomUUID();
    this.waiting.set(prt, ecn);
    return { prt };
  }

  /** Whose sign-in the passcode is for. */
  challenged = (prt: string): string | undefined => this.waiting.get(prt);

  renew(refreshToken: string) {
    const ecn = holder(this.refresh, refreshToken);
    // Deleted before the new pair is made, so a second refresh with the same token finds nothing
    // and gives undefined.
    this.refresh.delete(refreshToken);
    return ecn && this.pair(ecn, this.refreshedLife);
  }

  holder = (accessToken?: string): string | undefined => holder(this.access, accessToken);

  /**
   * The life applies to the access token only; the refresh token lasts 24 hours in any case.
   */
  private pair(ecn: string, life: number) {
    const [eat, ert] = [randomUUID(), randomUUID()];
    const [eatExpiry, ertExpiry] = [now() + life, now() + 24 * hour];
    this.access.set(eat, { ecn, expiry: eatExpiry });
    this.refresh.set(ert, { ecn, expiry: ertExpiry });
    return { eat, ert, eatExpiry, ertExpiry };
  }
}

const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/**
 * exp is the access token's own expiry, so both run out in the same second.
 */
function identityToken({ ecn, firstName, lastName, email, account, policies }: Customer, exp: number): string {
  const claims = {
    at_hash: randomUUID(),
    sub: account?.guid,
    iss: 'https://identity.vostrell.example',
    agreements: policies.agreements.map(({ lineOfBusiness, number, system }) => ({
      product_type: lineOfBusiness,
      agreement_number: number,
      source_system: system,
      permission_groups: ['VIEW', 'MANAGE'],
      party_role_type: 'PRIMARY_NAMED_INSURED',
    })),
    trust_level: '2',
    given_name: firstName,
    family_name: lastName,
    email,
    identity_method: 'CREDENTIAL',
    auth_method: 'PASSWORD',
    userId: account?.userName,
    aud: 'vostrell-mobile-local',
    scope: 'openid profile',
    ecn,
    guid: account?.guid,
    realm: 'CUSTOMER',
    iat: now(),
    exp,
  };
  return [part({ alg: 'none', typ: 'JWT' }), part(claims), 'unsigned'].join('.');
}
