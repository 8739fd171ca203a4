const { createHash } = require('node:crypto');
const { existsSync, readFileSync, realpathSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The packages may stand elsewhere, with a link to them here.
config.watchFolders = [...config.watchFolders, realpathSync(`${__dirname}/node_modules`)];

// The settings are written into the code while it is compiled, so a cached file is only good for the same settings.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();
config.cacheVersion = createHash('sha1').update(JSON.stringify(settings)).digest('hex');

// An app that doesn't know its server tells every visitor that their country isn't allowed.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = (entries, options, ...rest) => {
  if (!options.dev && !isForLocalServer()) {
    const missing = ['EXPO_PUBLIC_MIRRORS', 'EXPO_PUBLIC_MIRROR_CERTIFICATE'].filter((name) => !process.env[name]);
    if (missing.length) throw new Error(`Set ${missing.join(' and ')} for this build: see README.md`);
  }
  return getTransformOptions(entries, options, ...rest);
};

/** The project's own scripts build for the local server, whose certificate they have made. */
function isForLocalServer() {
  const own = `${__dirname}/.local/mirror-certificate.pem`;
  return existsSync(own) && readFileSync(own, 'utf8') === process.env.EXPO_PUBLIC_MIRROR_CERTIFICATE;
}

// Some libraries offer their modern form under this name only; without it the browser would load both.
config.resolver.unstable_conditionsByPlatform.web = ['browser', 'module'];

// The crash reports never record the screen, and this part is half of their client.
config.resolver.resolveRequest = (context, name, platform) =>
  /^@sentry-internal\/replay/.test(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

module.exports = config;
