/* global __dirname */
const { existsSync } = require('node:fs');

const hasFirebase = ['GoogleService-Info.plist', 'google-services.json'].every(file =>
  existsSync(`${__dirname}/${file}`),
);

/** Without the Firebase files the crash reporter's step would stop an iPhone build. */
module.exports = {
  dependencies: hasFirebase
    ? {}
    : { '@react-native-firebase/crashlytics': { platforms: { ios: { scriptPhases: [] } } } },
};
