import { connect } from 'node:net';
import { buildSettings, install } from './prepare.mjs';
import { run } from './run.mjs';

const bundler = process.env.BUNDLER_PORT ?? '8081';
const always = { minutes: 60 * 24 };

await install();
const env = await buildSettings();

if (!(Number(bundler) < 65_536)) {
  console.error(`BUNDLER_PORT is "${bundler}": set it to a number below 65536.`);
  process.exit(1);
}

// With a taken port, the bundler would keep running without ever responding.
const isTaken = await new Promise((resolve) => {
  connect(Number(bundler), 'localhost', () => resolve(true)).once('error', () => resolve(false));
});
if (isTaken) {
  console.error(`Port ${bundler} is taken: set BUNDLER_PORT to another.`);
  process.exit(1);
}

await Promise.all([
  // Without CI, the bundler watches files and reloads the page on changes.
  run('npx', ['expo', 'start', '--web', '--port', bundler], {
    ...always,
    env: { ...env, CI: 'false', BROWSER: 'none' },
  }),
  run('npx', ['tsx', 'watch', 'demo-server/main.ts'], { ...always, env: { BUILD: `http://localhost:${bundler}` } }),
  // Both commands print their own errors.
]).catch(() => process.exit(1));
