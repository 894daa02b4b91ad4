/**
 * Gives a fixed answer in a browser, with an empty identifier.
 */
export const deviceIdentifier = async () => ({ platform: 'IOS', identifier: '' });
