import type { ExpoConfig } from 'expo/config';

const {
  EXPO_PUBLIC_MIRRORS,
  EXPO_PUBLIC_MIRROR_CERTIFICATE = '',
  UPDATE_SERVICE,
  UPDATE_CERTIFICATE,
  UPDATE_DEPLOYMENT_KEY,
  VERSION_CODE = '1',
} = process.env;

/** Ends the build with the message. Otherwise a wrong setting would only be noticed by the players. */
function check(isValid: unknown, message: string) {
  if (!isValid) throw new Error(message);
}

if (EXPO_PUBLIC_MIRRORS !== undefined) {
  for (const mirror of EXPO_PUBLIC_MIRRORS.split(',')) {
    check(
      /^(https:\/\/|http:\/\/localhost\b)/.test(mirror.trim()),
      `EXPO_PUBLIC_MIRRORS: "${mirror.trim()}" should be an address that starts with https://`,
    );
  }
  check(
    /^\s*-----BEGIN CERTIFICATE-----[\w+/=\s]+-----END CERTIFICATE-----\s*$/.test(EXPO_PUBLIC_MIRROR_CERTIFICATE),
    'EXPO_PUBLIC_MIRROR_CERTIFICATE should be the text of one certificate (PEM) and nothing else, not the path of its file',
  );
}
if (UPDATE_SERVICE) {
  check(UPDATE_CERTIFICATE, 'UPDATE_SERVICE needs UPDATE_CERTIFICATE, the file with the certificate (PEM)');
  check(UPDATE_DEPLOYMENT_KEY, 'UPDATE_SERVICE needs UPDATE_DEPLOYMENT_KEY, the key for its requests');
}
check(/^[1-9]\d*$/.test(VERSION_CODE), `VERSION_CODE: "${VERSION_CODE}" should be a whole number from 1`);

const config: ExpoConfig = {
  name: 'Velmora',
  slug: 'velmora',
  version: '1.0.0',
  scheme: 'velmora',
  platforms: ['android', 'ios', 'web'],
  // Games let the phone be turned.
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: '#1F1B18',
  icon: './assets/icon.png',
  android: {
    package: 'app.velmora.client',
    versionCode: Number(VERSION_CODE),
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#2F2B2A' },
    // The server's cookies sign the player in, so no copy of them leaves the phone.
    allowBackup: false,
    // The support answers calls, too.
    permissions: ['CAMERA', 'RECORD_AUDIO', 'MODIFY_AUDIO_SETTINGS'].map((name) => `android.permission.${name}`),
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
  },
  ios: {
    bundleIdentifier: 'app.velmora.client',
    buildNumber: VERSION_CODE,
    infoPlist: {
      // What the app may ever turn to. It starts upright by the plugin's setting below.
      UISupportedInterfaceOrientations: ['Portrait', 'LandscapeLeft', 'LandscapeRight'].map(
        (side) => `UIInterfaceOrientation${side}`,
      ),
    },
  },
  // The app itself checks for updates, and installs only signed ones. After a crash at the start, when it can't, the
  // system checks: otherwise a faulty update could never be replaced.
  updates: {
    url: UPDATE_SERVICE,
    enabled: Boolean(UPDATE_SERVICE),
    checkAutomatically: 'ON_ERROR_RECOVERY',
    codeSigningCertificate: UPDATE_CERTIFICATE,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  },
  runtimeVersion: { policy: 'appVersion' },
  extra: { CodePushDeploymentKey: UPDATE_DEPLOYMENT_KEY },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    ['./plugins/componentName', 'corvina'],
    './plugins/styleFromStart',
    './plugins/leftToRight',
    './plugins/lastingWindow',
    './plugins/newestLink',
    './plugins/singleRequests',
    // Stores hide an app from devices that lack what it requires.
    [
      './plugins/optionalHardware',
      ['camera', 'camera.autofocus', 'microphone', 'location', 'location.gps', 'location.network'],
    ],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT' }],
    ['expo-image-picker', { microphonePermission: 'Lets you talk to the support.' }],
    // Its rules also keep the cookies from a new phone that copies this one.
    'expo-secure-store',
    // The launch video begins with this very picture.
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 150, backgroundColor: '#2F2B2A' }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
