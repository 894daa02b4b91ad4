/*
 * Words amounts, dates and numbers for the billing pages; a missing amount or date gives an empty
 * text, so the result can go straight into a sentence.
 */
import { DateFormatter } from '../../base/date_formatter';
import { settings } from '../settings';

/** $1200.50 */
export const amountText = (amount: number | undefined) => (amount === undefined ? '' : `$${amount.toFixed(2)}`);

export const dateText = (date: Date | undefined, pattern: string) => (date ? DateFormatter.format(date, pattern) : '');

/** March 5 */
export const monthDay = (date: Date | undefined) => dateText(date, 'MMMMd');

/**
 * A missing date compares undefined with the year and gives false.
 */
export const isThisYear = (date: Date | undefined) => date?.getFullYear() === new Date().getFullYear();

/**
 * A number of four characters or fewer comes back whole.
 */
export const lastFour = (number = '') => number.slice(-4);

export const agentOrCall = `please contact your local agent or call ${settings.phone.customerService}.`;
export const serviceHours = 'Representatives are available Monday through Friday from 8AM to 9PM EST.';
