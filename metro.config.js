const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The settings are written into the code while it is compiled, so a cached file is only good for the same settings.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();
config.cacheVersion = createHash('sha1').update(JSON.stringify(settings)).digest('hex');

// Some libraries offer their modern form under this name only; without it the browser would load both.
config.resolver.unstable_conditionsByPlatform.web = ['browser', 'module'];

module.exports = config;
