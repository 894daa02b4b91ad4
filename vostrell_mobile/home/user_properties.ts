import { DateFormatter } from '../../base/date_formatter';
import { Reports } from '../common/reports';
import { IdToken } from '../services/identity/id_token';
import type { Identity } from '../services/identity/identity';
import { decodeJWT } from '../services/identity/jwt';

/** Tells analytics and session recording who uses the app, as far as that is known. */
export function logUserProperties({ user, tokens, authority }: Identity) {
  if (user?.ecn) Reports.fireUxcamUserIdentity(user.ecn);
  const { agreements } = IdToken.fromJson(decodeJWT(tokens?.idToken ?? '') ?? {});
  const organizations = authority?.agreementAuthorities.map(({ orgIdentifier }) => orgIdentifier) ?? [];
  const properties = {
    vl_user_gender: [user?.gender],
    vl_user_age: [ageOf(user?.dateOfBirth)],
    vl_user_marital_status: [user?.maritalStatus],
    vl_user_products: agreements.map(({ productType }) => productType),
    vl_org_identifier: organizations,
  };
  for (const [name, values] of Object.entries(properties)) {
    const known = [...new Set(values.filter(Boolean))];
    if (known.length === 0) continue;
    Reports.fireAnalyticsUserProperty(name, known.join(','));
    Reports.fireUxcamUserProperty(name, known.join(', '));
  }
}

/** In whole years, from a date of birth written as day/month/year. */
function ageOf(dateOfBirth: string | undefined): string | undefined {
  const [day, month, year] = dateOfBirth?.split('/') ?? [];
  const born = year?.length === 4 ? DateFormatter.parseToDate(`${month}/${day}/${year}`) : undefined;
  return born && String(Math.floor(Math.abs(DateFormatter.daysFromToday(born)) / 365));
}
