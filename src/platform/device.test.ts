import { webcrypto } from 'node:crypto';

it('gives a new browser a single ID, even if several services ask for it at once', async () => {
  Object.assign(globalThis, { crypto: webcrypto, navigator: {} });
  const { device } = require('./device.web') as typeof import('./device.web');
  const [first, second] = await Promise.all([device.getUniqueId(), device.getUniqueId()]);
  expect(first).toMatch(/^[\da-f]{16}$/);
  expect(second).toBe(first);
});
