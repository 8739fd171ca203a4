import { buildForBrowser, buildGallery, install } from './prepare.mjs';
import { run } from './run.mjs';

await install();
await buildForBrowser();
await Promise.all([
  // The server prints its own errors.
  run('npx', ['tsx', 'demo-server/main.ts'], { minutes: 60 * 24 }).catch(() => process.exit(1)),
  // A failed gallery build doesn't affect the app.
  buildGallery().catch((error) => console.error(error.message)),
]);
