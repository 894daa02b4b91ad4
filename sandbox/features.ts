import { billing } from './billing/feature';
import type { Feature } from './calls/service';
import { claims } from './claims/calls';

/** Each has a folder with its calls, its state, its samples and its test. */
export const features: Feature[] = [billing, claims];
