/**
 * Holds the app's remote settings as objects and exports them with each value turned into JSON
 * text, so a reader has to parse a value before using it. The rating prompts share the defaults of
 * `rating`, which `more` can override or extend.
 */
const rating = (featureName: string, more: object = {}) => ({
  rmaEnabled: true,
  shouldShowOpinionLab: true,
  shouldShowAppStore: true,
  remindDays: 90,
  featureName,
  iosAlertTitle: 'Enjoying the app?',
  iosAlertMessage: 'Tell us how we are doing.',
  androidAlertTitle: 'Enjoying the app?',
  androidAlertMessage: 'Tell us how we are doing.',
  ...more,
});

/**
 * `JSON.stringify` drops fields that are `undefined`, so a setting that is to arrive empty needs
 * `null`.
 */
const values = {
  feature_uxcam: { allowed: true },
  banner_message: {
    message: 'Our phone lines are busy after the storm. You can report a claim in the app.',
    enabled: true,
  },
  reorder_policies_list_feature: { isEnabled: true, type: 'TILE' },
  RMA_Make_Payment: rating('Make a payment', { completionTime: 120 }),
  RMA_Save_ID: rating('Save an ID card'),
  RMA_Share_ID: rating('Share an ID card'),
  RMA_View_Policy_Docs: rating('View policy documents'),
  RMA_Dig_Exp_Policy_Order: rating('Reorder policies'),
};

/** The service of remote configuration holds one text under each key. */
export const remoteConfiguration = Object.fromEntries(
  Object.entries(values).map(([key, value]) => [key, JSON.stringify(value)]),
);
