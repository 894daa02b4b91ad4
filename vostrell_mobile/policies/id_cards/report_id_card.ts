import { Reports } from '../../common/reports';
import type { IdCard } from '../../services/policies/id_card';

/** Tells session recording and analytics what was done with a card. */
export function reportIdCard(
  event: 'view_id_card' | 'share_id_card' | 'save_id_card',
  card: IdCard,
  more: object = {},
) {
  const parameters = { type: card.policyType.toLowerCase(), ...more };
  Reports.fireUxcamEvent(event, { parameters });
  Reports.fireAnalyticsEvent(event, { parameters, reCaseName: false });
}
