/** 24 random digits, each from 0 to 8. */
export const newTransactionId = (): string => Array.from({ length: 24 }, () => Math.floor(Math.random() * 9)).join('');
