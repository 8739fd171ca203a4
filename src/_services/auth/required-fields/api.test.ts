import { FieldsValidationException } from '@/core/http/exceptions';
import type { ServiceBase } from '@/core/http/ServiceBase';
import { ConfirmEmailException, ConfirmPhoneException, GoToSupportException } from '../exceptions';
import { FillRequiredFields } from './api';

it.each([
  [{ go_to_support: [] }, new GoToSupportException()],
  [{ should_confirm_email: '' }, new ConfirmEmailException()],
  [{ should_confirm_phone: null, user_phone: '+49', user_id: 'u1' }, new ConfirmPhoneException('+49', 'u1')],
  [{ t_nick: ['Taken', 'Short'], city: [] }, new FieldsValidationException([{ field: 't_nick', error: 'Taken' }])],
])('reads the errors by their keys, even those without a value: %j', async (errors, expected) => {
  const service = { postData: async () => ({ data: { errors } }) } as unknown as ServiceBase;
  const exception = await new FillRequiredFields(service).setRequiredFields({}).catch((error) => error);
  expect(exception).toBeInstanceOf(expected.constructor);
  expect({ ...exception }).toEqual({ ...expected });
});
