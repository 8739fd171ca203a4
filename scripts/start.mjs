import { buildForBrowser, buildGallery, install } from './prepare.mjs';
import { run } from './run.mjs';

await install();
await buildForBrowser();
await Promise.all([
  // It says by itself why it can't start.
  run('npx', ['tsx', 'demo-server/main.ts'], { minutes: 60 * 24 }).catch(() => process.exit(1)),
  // Nobody waits for the gallery, and the app does without it.
  buildGallery().catch((error) => console.error(error.message)),
]);
