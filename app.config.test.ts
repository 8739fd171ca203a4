/*
 * Generates the Android and iOS projects once with `expo prebuild`, in a temporary folder, and
 * then checks the text of the files that came out. The tests up to the version code share that
 * folder through `project` and only read from it, so their order doesn't matter. The cases at the
 * end don't use the folder: they load the config itself with wrong settings and expect it to
 * throw.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** Files that the native projects are generated from. */
const sources = ['package.json', 'tsconfig.json', 'app.config.ts', 'plugins', 'assets', 'node_modules'];

/**
 * Stays undefined until `beforeAll` has run, so call `read` only inside tests.
 */
let project: string;
const read = (path: string) => readFileSync(join(project, path), 'utf8');

beforeAll(() => {
  project = mkdtempSync(join(tmpdir(), 'velmora-'));
  // Links instead of copies: prebuild sees the real sources, while the `android` and `ios` folders
  // it writes land in the temporary folder and not in the repository.
  for (const name of sources) symlinkSync(join(__dirname, name), join(project, name));
  // Any text will do, as nothing verifies a signature here. The test of the updates looks for
  // these same words in the manifest.
  writeFileSync(join(project, 'updates.pem'), 'the certificate of updates');
  // Throws if prebuild exits with an error, which fails the tests before they read files that
  // don't exist. The later spreads win over `process.env`, so settings of the developer's shell
  // can't change these values.
  execFileSync('npx', ['expo', 'prebuild', project, '--no-install'], {
    env: {
      ...{ ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
      ...{ VERSION_CODE: '27', UPDATE_SERVICE: 'https://updates.example', UPDATE_CERTIFICATE: 'updates.pem' },
      UPDATE_DEPLOYMENT_KEY: 'key',
    },
    stdio: 'pipe',
  });
});
// Removes the links themselves, not the sources they point to.
afterAll(() => rmSync(project, { recursive: true }));

it('requests only these permissions, and excludes the session from backups', () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  // The first group is the permission's name, the second any further attributes up to the end of
  // the tag.
  const permissions = [...manifest.matchAll(/<uses-permission android:name="android\.permission\.(\w+)"(.*?)\/>/g)];
  // With `tools:node="remove"` Android's manifest merger drops the permission even when a library
  // asks for it.
  const isBlocked = ([, , rest = '']: string[]) => rest.includes('tools:node="remove"');
  expect(permissions.filter(isBlocked).map(([, name]) => name)).toEqual(['SYSTEM_ALERT_WINDOW']);
  // Compares the order too. A new plugin or library setting that brings a permission along fails
  // here until someone adds it to the list on purpose.
  expect(permissions.filter((permission) => !isBlocked(permission)).map(([, name]) => name)).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'CAMERA',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'READ_EXTERNAL_STORAGE',
    'RECORD_AUDIO',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  for (const hardware of ['camera', 'microphone', 'location']) {
    expect(manifest).toContain(`<uses-feature android:name="android.hardware.${hardware}" android:required="false"/>`);
  }
  expect(manifest).toContain('android:allowBackup="false"');
  expect(manifest).toContain('android:dataExtractionRules="@xml/secure_store_data_extraction_rules"');
});

it('starts the registered component, in portrait and in dark mode', () => {
  expect(read('android/app/src/main/AndroidManifest.xml')).toContain('android:screenOrientation="portrait"');
  const iPhone = read('ios/Velmora/Info.plist');
  expect(iPhone).toMatch(/EXDefaultScreenOrientationMask<\/key>\s*<string>UIInterfaceOrientationMaskPortrait</);
  // Landscape has to stay in the list, or iOS would refuse to turn the app for a game.
  expect(iPhone).toContain('UIInterfaceOrientationLandscapeLeft');
  // The name must equal the one given to the `componentName` plugin, on both systems. React Native
  // can't start a component under a name that isn't registered.
  expect(read('android/app/src/main/java/app/velmora/client/MainActivity.kt')).toContain('String = "corvina"');
  expect(read('ios/Velmora/AppDelegate.swift')).toContain('withModuleName: "corvina"');
  expect(read('android/app/src/main/res/values/strings.xml')).toMatch(/user_interface_style.*>dark</);
  // Set before the window opens. Otherwise its system bars follow the phone's light mode.
  expect(read('android/app/src/main/java/app/velmora/client/MainApplication.kt')).toMatch(
    /super\.onCreate\(\)\s+\S+setDefaultNightMode\(\s*\S+MODE_NIGHT_YES/,
  );
});

it('keeps its window when the phone’s text size, display size or language changes', () => {
  // Without the attribute `changes` is empty, and the comparison below fails with a readable list
  // instead of a type error.
  const [, changes = ''] = /android:configChanges="(.*?)"/.exec(read('android/app/src/main/AndroidManifest.xml')) ?? [];
  // A change of the display size is also one of the screen's size in points.
  const expected = ['fontScale', 'density', 'screenSize', 'smallestScreenSize', 'locale', 'layoutDirection'];
  // Android restarts an activity for a change that isn't listed. Further entries and any order are
  // fine.
  expect(changes.split('|')).toEqual(expect.arrayContaining(expected));
});

it('opens links with its own scheme, and installs only signed updates', () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  expect(manifest).toMatch(/category\.BROWSABLE"\/>\s*<data android:scheme="velmora"\/>\s*<\/intent-filter>/);
  // Also handles a link that arrives after Android has killed the app.
  expect(read('android/app/src/main/java/app/velmora/client/MainActivity.kt')).toMatch(
    /fun onNewIntent\(intent: \S+\) {\s+setIntent\(intent\)\s+super\.onNewIntent\(intent\)/,
  );
  const updates = Object.fromEntries(
    [...manifest.matchAll(/"expo\.modules\.updates\.(\w+)" android:value="(.*?)"/g)].map(([, key, value]) => [
      key,
      value,
    ]),
  );
  // Prebuild puts the certificate's text into the manifest, not its path, and writes the config's
  // `ON_ERROR_RECOVERY` in Android's own wording. Other keys are ignored.
  expect(updates).toMatchObject({
    EXPO_UPDATE_URL: 'https://updates.example',
    EXPO_UPDATES_CHECK_ON_LAUNCH: 'ERROR_RECOVERY_ONLY',
    CODE_SIGNING_CERTIFICATE: 'the certificate of updates',
  });
});

it('sends no request twice when the connection breaks', () => {
  const folder = 'android/app/src/main/java/app/velmora/client';
  // Only white space may stand between the two calls, so the installation comes directly before
  // React Native loads.
  expect(read(`${folder}/MainApplication.kt`)).toMatch(/SingleRequests\.install\(this\)\s+loadReactNative/);
  expect(read(`${folder}/SingleRequests.java`)).toContain('package app.velmora.client;');
});

it('uses the version code from the environment', () => {
  // The line break matters: without it, 270 would pass as well.
  expect(read('android/app/build.gradle')).toMatch(/versionCode 27\n/);
});

// Each row holds the setting that the error must name and the environment that causes it. The
// config stops at its first failed check, so a row has to pass the earlier ones: the fifth
// supplies a certificate to get as far as the missing key.
it.each([
  ['EXPO_PUBLIC_MIRRORS', { EXPO_PUBLIC_MIRRORS: 'https://one.example, two.example' }],
  ['EXPO_PUBLIC_MIRROR_CERTIFICATE', { EXPO_PUBLIC_MIRRORS: 'https://one.example' }],
  [
    'EXPO_PUBLIC_MIRROR_CERTIFICATE',
    { EXPO_PUBLIC_MIRRORS: 'https://one.example', EXPO_PUBLIC_MIRROR_CERTIFICATE: 'certificate.pem' },
  ],
  ['UPDATE_CERTIFICATE', { UPDATE_SERVICE: 'https://updates.example' }],
  ['UPDATE_DEPLOYMENT_KEY', { UPDATE_SERVICE: 'https://updates.example', UPDATE_CERTIFICATE: 'updates.pem' }],
  ['VERSION_CODE', { VERSION_CODE: '1.2' }],
])('ends a build with a wrong %s', (name, env) => {
  const before = process.env;
  process.env = { ...before, ...env };
  // The config reads the environment while it loads, so every case needs a fresh copy of the
  // module instead of the cached one.
  expect(() => jest.isolateModules(() => require('./app.config'))).toThrow(name);
  process.env = before;
});
