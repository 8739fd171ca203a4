/*
 * Checks that a rejected confirmation code ends up as one error at the field `code`, whichever
 * form the server's answer has.
 */
import { FieldsValidationException } from '@/core/http/exceptions';
import type { ServiceBase } from '@/core/http/ServiceBase';
import { EmailConfirmation } from './api';

// The rows follow the order of fallbacks: the code's own errors, those of other fields, errors
// without a field, then the plain `error`.
it.each([
  [{ errors: { code: ['The code is old', 'Ask for another'] } }, 'The code is old, Ask for another'],
  [{ errors: { email: 'This address is taken' } }, 'This address is taken'],
  [{ errors: ['Ask our support'] }, 'Ask our support'],
  [{ success: '0', error: 'Ask our support' }, 'Ask our support'],
])('reports every error at the code field: %j', async (data, error) => {
  const service = { postData: async () => ({ data }) } as unknown as ServiceBase;
  // The `catch` turns the exception into the result, so a call that succeeds fails the first
  // `expect`.
  const exception = await new EmailConfirmation(service)
    .sendEmailConfirmCode('123456', 'ida@velmora.example')
    .catch((e) => e);
  expect(exception).toBeInstanceOf(FieldsValidationException);
  expect(exception.getFields()).toEqual([{ field: 'code', error }]);
});
