const { withAndroidManifest } = require('expo/config-plugins');

/** Marks hardware as optional. Otherwise Android requires it on every phone once the app asks for its permission. */
module.exports = function withOptionalHardware(config, names) {
  return withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const features = names.map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' },
    }));
    manifest['uses-feature'] = [...(manifest['uses-feature'] ?? []), ...features];
    return project;
  });
};
