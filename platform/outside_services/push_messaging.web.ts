/** A browser gets no push messages; a test sends one as the event new CustomEvent('push-message', { detail: message }). */
export const pushMessaging = {
  getToken: async (): Promise<string | undefined> => 'browser'.repeat(16),

  async receive(handle: (message: object, inForeground: boolean) => void): Promise<void> {
    addEventListener('push-message', event => handle((event as CustomEvent<object>).detail, true));
  },

  isPermitted: async (): Promise<boolean> => true,
  askForPermission: async (): Promise<void> => {},
};
