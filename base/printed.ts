/**
 * Names of values that no log, crash report or error text may show. Where customers are looked up, an agreement number
 * can be a Social Security number.
 */
const secret =
  /password|passcode|\bpin$|accountPin|token|verificationKey|^(code|otp|prt|eat|ert|idt|key)$|cardNumber|cvv|sessionKey|paymentData|accountNumber|routingNumber|taxIdentification|socialSecurity|^ssn$|licenseNumber|otherIdentifier|agreementNumber|authorization/i;

/** The text form of any value, for logs and reports; secrets are masked however deep they lie. */
export function printed(value: unknown): string {
  const seen = new Set<unknown>();
  const print = (item: unknown): string => {
    if (item === undefined || item === null) return 'null';
    if (typeof item === 'function') return item.name || 'function';
    if (typeof item !== 'object') return String(item);
    if (item instanceof Error) return `${item.name}: ${item.message}`;
    if (item instanceof Date) return item.toISOString();
    if (seen.has(item)) return '…';
    seen.add(item);
    if (Array.isArray(item)) return `[${item.map(print).join(', ')}]`;
    const fields = Object.entries(item)
      .filter(([, held]) => held !== undefined)
      .map(([name, held]) => `${name}: ${secret.test(name) && held !== null ? '•••' : print(held)}`);
    const name = item.constructor === Object ? '' : `${item.constructor?.name ?? ''} `;
    return `${name}{ ${fields.join(', ')} }`;
  };
  return print(value);
}
