/*
 * Joins the calls for bills, payments, pay plans and payment methods with their sample customers
 * in one feature.
 */
import type { Feature } from '../calls/service';
import { bills } from './bills';
import { payPlans } from './pay_plans';
import { paymentMethods } from './payment_methods';
import { payments } from './payments';
import { billingCustomers } from './samples';

export const billing: Feature = { calls: [bills, payments, payPlans, paymentMethods], samples: billingCustomers };
