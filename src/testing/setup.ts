import { fetch, Headers, Request, Response } from 'undici';

// The preset's own `fetch` has no native side in a test; with this one the real HTTP service runs.
Object.assign(globalThis, { fetch, Headers, Request, Response });
