const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Keeps the layout from left to right in every system language. Mirrored, the digits of jackpots and countdowns would be reversed. */
module.exports = function withLeftToRight(config) {
  return withAndroidManifest(config, (project) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults).$['android:supportsRtl'] = 'false';
    return project;
  });
};
