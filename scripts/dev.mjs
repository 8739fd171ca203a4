import { buildSettings, install } from './prepare.mjs';
import { run } from './run.mjs';

const bundler = process.env.BUNDLER_PORT ?? '8081';
const always = { minutes: 60 * 24 };

await install();
const env = await buildSettings();
await Promise.all([
  // Without CI the bundler watches the files and tells the open page of every change.
  run('npx', ['expo', 'start', '--web', '--port', bundler], {
    ...always,
    env: { ...env, CI: 'false', BROWSER: 'none' },
  }),
  run('npx', ['tsx', 'watch', 'demo-server/main.ts'], { ...always, env: { BUILD: `http://localhost:${bundler}` } }),
]);
