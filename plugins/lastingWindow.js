const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const CHANGES = ['fontScale', 'density', 'locale', 'layoutDirection'];

/** Keeps the window when the phone's text size, display size or language changes. Android would replace it, and all that the player has entered would be lost. */
module.exports = function withLastingWindow(config) {
  return withAndroidManifest(config, (project) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const handled = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...handled, ...CHANGES])].join('|');
    return project;
  });
};
