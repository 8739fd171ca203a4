// The preset puts a clock in the place of `performance`, and undici looks for the rest of it when it loads.
Object.assign(performance, { markResourceTiming: () => {} });
const { fetch, Headers, Request, Response } = require('undici') as typeof import('undici');

// The preset's own `fetch` has no native side in a test; with this one the real HTTP service runs.
Object.assign(globalThis, { fetch, Headers, Request, Response });
