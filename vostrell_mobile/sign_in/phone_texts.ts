export const digitsOnly = (text: string): string => text.replace(/\D/g, '');

/** 2125550147 as 212-555-0147, also while it is being typed. */
export function dashedPhone(text: string): string {
  const digits = digitsOnly(text);
  return [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 10)].filter(part => part).join('-');
}
