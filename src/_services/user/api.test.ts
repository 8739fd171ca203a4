/*
 * Tests how `getUserInfo` chooses its exception, with a stub in place of the HTTP service.
 */
import { ServerErrorException } from '@/core/http/exceptions';
import type { ServiceBase } from '@/core/http/ServiceBase';
import { User } from './api';
import { ConfirmEmailWithEnterCodeException } from './exceptions';

it('requires an e-mail code only if the error response names the address', async () => {
  // The stub answers with `data` whatever the request is, so only the handling of the response is
  // tested.
  const load = (data: object) => new User({ getData: async () => ({ data }) } as unknown as ServiceBase).getUserInfo();
  await expect(load({ errors: { user_email: 'a@b.example' } })).rejects.toThrow(ConfirmEmailWithEnterCodeException);
  await expect(load({ error: 'Too many requests' })).rejects.toThrow(ServerErrorException);
});
