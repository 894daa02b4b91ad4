/*
 * Caps the saved payment methods at ten of each type, with cards and bank accounts counted apart,
 * and words the warning.
 */
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import type { PaymentMethod } from '../../services/billing/payment_method';

const limit = 10;
/**
 * The keys are compared with a method's type. The warning forms the plural with a bare s, so a
 * noun must allow that.
 */
const nouns = { CARD: 'credit / debit card', EFT: 'bank account' };

export type MethodType = keyof typeof nouns;

/** The types of which no further method can be saved. */
export const fullTypes = (methods: readonly PaymentMethod[]): MethodType[] =>
  (['CARD', 'EFT'] as const).filter(type => methods.filter(method => method.type === type).length === limit);

export const warnOfLimit = (type: MethodType) =>
  showAlert({
    message: `Remove one ${nouns[type]} before you add another. Only ${limit} ${nouns[type]}s can be saved.`,
  });
