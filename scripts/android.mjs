import { existsSync } from 'node:fs';
import { buildSettings, install } from './prepare.mjs';
import { run } from './run.mjs';

if (!process.env.ANDROID_HOME && !process.env.ANDROID_SDK_ROOT) {
  console.error('This needs the Android SDK: install it and set ANDROID_HOME to its folder.');
  process.exit(1);
}

await install();
const env = await buildSettings();
if (!existsSync('android')) {
  await run('npx', ['expo', 'prebuild', '-p', 'android', '--no-install'], { env });
}
// Forwards the ports of the local server (`npm start`), so that the phone reaches it at "localhost".
for (const port of ['tcp:4100', 'tcp:4101']) {
  await run('adb', ['reverse', port, port]).catch(() =>
    console.warn('No phone connected: its ports are not forwarded.'),
  );
}
await run('npx', ['expo', 'run:android'], { env: { ...env, CI: 'false' }, minutes: 60 });
