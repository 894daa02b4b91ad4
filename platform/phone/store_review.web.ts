/** A page in a browser comes from no store. */
export const storeReview = {
  store: undefined as 'ios' | 'android' | undefined,
  async request(): Promise<void> {},
};
