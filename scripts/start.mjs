import { buildForBrowser, buildGallery, install } from './prepare.mjs';
import { run } from './run.mjs';

await install();
await buildForBrowser();
await Promise.all([
  run('npx', ['tsx', 'demo-server/main.ts'], { minutes: 60 * 24 }),
  // Nobody waits for the gallery, and the app does without it.
  buildGallery().catch((error) => console.error(error.message)),
]);
