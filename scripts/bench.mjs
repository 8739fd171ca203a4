import { ensureChromium } from './chromium.mjs';
import { buildEmptyApp, buildForBrowser, install } from './prepare.mjs';
import { run } from './run.mjs';

await install();
await buildForBrowser();
await buildEmptyApp();
await ensureChromium();
await run('npx', ['tsx', 'scripts/measure.ts']);
