/** What may differ from release to release. The addresses of the service gateways stand in `assets/env.prod.yaml`. */
const websiteName = 'vostrell.example';
const website = `https://www.${websiteName}`;

export const settings = {
  phone: {
    customerService: '1-800-555-0147',
    claimsAndRoadside: '1-800-555-0123',
    mobileSupport: '1-800-555-0158',
  },
  web: {
    name: websiteName,
    home: website,
    register: `${website}/register`,
    registerCommercial: `${website}/commercial/register`,
    commercialLogin: `${website}/commercial/login`,
    signUpForOnlineAccess: `${website}/online-access`,
    electronicServiceAgreement: `${website}/electronic-service-agreement`,
    privacy: `${website}/privacy-and-security`,
    terms: `${website}/terms`,
    faq: `${website}/mobile/faq`,
    onlineQuote: `${website}/quote`,
    app: `${website}/app`,
    feedback: 'https://feedback.vostrell.example/form',
    mapSearch: 'https://maps.vostrell.example/search/',
    petMembers: 'https://my.vostrellpet.example/',
  },
  /** What a customer reads where the app cannot show commercial policies yet. */
  commercialNotice: `We’re updating the app to serve you better. For now, please visit ${websiteName} to service your commercial products.`,
  /** Seconds without a touch before a signed-in customer is signed out. */
  inactivitySeconds: 1200,
  keys: {
    uxcam: 'replace0uxcam00',
    appsflyerDeveloper: 'replaceAppsflyerKey000',
    appStoreId: '0000000000',
    devicePrint: 'replace-with-the-device-print-api-key00',
    /** Sent as true with sign-in requests when the app was launched for a launch test. */
    launchTest: 'launchte1A!',
  },
} as const;

export const generalMessage = `We're having system trouble. Sorry for the inconvenience. Try again or call us at ${settings.phone.customerService}.`;
