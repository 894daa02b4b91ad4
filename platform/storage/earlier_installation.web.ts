/** A browser deletes all that the app keeps at once. */
export const forgetEarlierInstallation = async (_keys: readonly string[]): Promise<void> => {};
