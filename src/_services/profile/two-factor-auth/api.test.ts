/*
 * Checks how `setCodeFromAuthenticator` reads a response, with a stub in place of the HTTP
 * service.
 */
import type { ServiceBase } from '@/core/http/ServiceBase';
import { TwoFactorAuth } from './api';

const switchTo = (status: 'enabled' | 'disabled', data: object) =>
  new TwoFactorAuth({ postData: async () => ({ data }) } as unknown as ServiceBase).setCodeFromAuthenticator({
    status,
    two_fv_code: '123456',
  });

it('returns the new state, which servers may omit if it is off', async () => {
  await expect(switchTo('enabled', { is_enabled: '1' })).resolves.toEqual({ is_enabled: true });
  await expect(switchTo('disabled', {})).resolves.toEqual({ is_enabled: false });
  // Without the flag, a request to switch on can't count as done.
  await expect(switchTo('enabled', {})).rejects.toThrow();
});

// The key `errors` decides, not its content, and even a valid `is_enabled` doesn't outweigh it.
it.each([null, [], ['Wrong code']])('rejects a response with the errors %j', async (errors) => {
  await expect(switchTo('disabled', { errors })).rejects.toThrow();
  await expect(switchTo('disabled', { is_enabled: false, errors })).rejects.toThrow();
});
