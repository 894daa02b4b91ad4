/** What may differ from release to release. The addresses of the service gateways stand in `assets/env.prod.yaml`. */
const websiteName = 'vostrell.example';
const website = `https://www.${websiteName}`;
const customerService = '1-800-555-0147';

export const settings = {
  phone: {
    customerService,
    claimsAndRoadside: '1-800-555-0123',
    mobileSupport: '1-800-555-0158',
    lifeAndAnnuity: '1-800-555-0186',
    retirementPlans: '1-800-555-0175',
    pet: '1-800-555-0162',
    lifeQuote: '1-800-555-0131',
  },
  web: {
    name: websiteName,
    home: website,
    register: `${website}/register`,
    registerCommercial: `${website}/commercial/register`,
    login: `${website}/login`,
    commercialLogin: `${website}/commercial/login`,
    commercialQuickPay: `${website}/commercial/#/quickPay/search`,
    signUpForOnlineAccess: `${website}/online-access`,
    electronicServiceAgreement: `${website}/electronic-service-agreement`,
    privacy: `${website}/privacy-and-security`,
    terms: `${website}/terms`,
    faq: `${website}/mobile/faq`,
    onlineQuote: `${website}/quote`,
    app: `${website}/app`,
    feedback: 'https://feedback.vostrell.example/form',
    mapSearch: 'https://maps.vostrell.example/search/',
    glassClaim: 'https://claims.glass-partner.example/start',
    petMembers: 'https://my.vostrellpet.example/',
    trevoGauge: 'https://miles.vostrell.example/trevogauge/login',
  },
  rentalPartner: { name: 'Enterprise', fullName: 'Enterprise-Rent-A-Car' },
  /** What a customer reads where the app cannot show commercial policies yet. */
  commercialNotice: `We’re updating the app to serve you better. For now, please visit ${websiteName} to service your commercial products.`,
  /** Words between two asterisks are bold, and as large as the braces behind the first one say. */
  privacyPolicy: `*{fontSize:18}Vostrell Online Privacy Policy*

This text holds the place of the full policy, which you can read at ${websiteName}. It tells in short what this app does.

*{fontSize:16}How we collect information*

•  You tell us, when you sign up, ask for a quote or report a claim.
•  The app notes which of its pages you use, and on what kind of device.
•  Your device tells us where you are, if you allow it.
•  Others tell us, such as your agent or a repair shop.

*1. How we use it.* To know that it is you, to serve your policies, bills and claims, and to make the app better.

*2. What is kept on this device.* ID cards that you save, your username if you have it remembered, and the keys to sign in with your fingerprint or face. On an iPhone, your backups may include the ID cards. The rest works on this device only.

*3. Your choices.* Your device’s settings say whether the app may use your location, your camera and notifications.

*4. Questions.* Call us at ${customerService}.`,
  /** Seconds without any use before a signed-in customer is signed out. */
  inactivitySeconds: 1200,
  keys: {
    uxcam: 'replace0uxcam00',
    appsflyerDeveloper: 'replaceAppsflyerKey000',
    placeSearch: 'replace-with-the-place-search-api-key',
    /** Who the insurer is to its partner for glass claims. */
    glassClientTag: '00000000-0000-0000-0000-00000000000A',
    appStoreId: '0000000000',
    devicePrint: 'replace-with-the-device-print-api-key00',
    /** Sent as true with sign-in requests when the app was launched for a launch test. */
    launchTest: 'launchte1A!',
  },
} as const;

export const generalMessage = `We're having system trouble. Sorry for the inconvenience. Try again or call us at ${settings.phone.customerService}.`;
