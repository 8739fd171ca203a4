const { withAndroidManifest } = require('expo/config-plugins');

/** Android takes hardware for required once the app asks for its permission, unless the manifest says otherwise. */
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
