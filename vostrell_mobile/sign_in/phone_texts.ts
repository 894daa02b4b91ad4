import { UsNumberTextInputFormatter, formatText } from '../../vostrell_ui/formatters';

export const digitsOnly = (text: string): string => text.replace(/\D/g, '');

/** 2125550147 as 212-555-0147. */
export const dashedPhone = (text: string): string => formatText(UsNumberTextInputFormatter, digitsOnly(text));
