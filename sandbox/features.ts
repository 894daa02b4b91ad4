import { billing } from './calls/billing';
import { paymentMethods } from './calls/payment_methods';
import type { Feature } from './calls/service';

/** Each has a folder with its calls, its state, its samples and its test. */
export const features: Feature[] = [{ calls: [billing, paymentMethods] }];
