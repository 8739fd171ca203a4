import { buildForBrowser, install } from './prepare.mjs';
import { run } from './run.mjs';

await install();
await buildForBrowser();
await run('npx', ['tsx', 'demo-server/main.ts'], { minutes: 60 * 24 });
