/* global __dirname */
const { existsSync } = require('node:fs');

const hasFirebase = ['GoogleService-Info.plist', 'google-services.json'].every(file =>
  existsSync(`${__dirname}/${file}`),
);

module.exports = {
  dependencies: {
    // Without the Firebase files the crash reporter's step would stop an iPhone build.
    ...(!hasFirebase && { '@react-native-firebase/crashlytics': { platforms: { ios: { scriptPhases: [] } } } }),
    // Its pod cannot be built for the simulator on Apple silicon.
    ...(process.env.WITHOUT_BARCODES && { '@react-native-ml-kit/barcode-scanning': { platforms: { ios: null } } }),
  },
};
