const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

/** An app in this folder takes its packages from the project's. */
module.exports = folder => {
  const root = resolve(folder, '../../..');
  const config = getDefaultConfig(folder);
  config.watchFolders = [root];
  config.resolver.nodeModulesPaths = [resolve(root, 'node_modules')];
  return config;
};
