/*
 * Renders a small form with `useServerErrors` and hands it four server errors by a rerender, so
 * that errors for rendered inputs and errors without one go through the hook together. The texts
 * must then appear at the two inputs or in a single notice, after which the form has to submit
 * again.
 */
import { act, screen } from '@testing-library/react-native';
import { type UseFormReturn, useForm } from 'react-hook-form';
import { Provider } from 'react-redux';
import type { FieldError } from '@/core/http/serverTexts';
import { waitUntilLoaded } from '@/core/language/i18n';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { startSlices } from '@/testing/startSlices';
import { FieldWithError, Form, ValidatedInput } from '@/ui/form';
import { useServerErrors } from './useServerErrors';

jest.mock('@/core/language/translationFiles', () => ({
  translationFiles: {
    type: 'backend',
    callbackApi: true,
    init: () => {},
    // The key has no spaces around it, so the translation is found only because the hook trims the
    // server's text first.
    read: (_language: string, _namespace: string, done: (error: null, texts: object) => void) =>
      done(null, { 'The code you entered isn’t correct': 'Der Code stimmt nicht' }),
  },
}));

const { store, takeNotices } = startSlices({}, []);
let form: UseFormReturn<{ login: string; code: string; hidden: string }>;

/**
 * Puts the form into the outer `form`, so that the test can clear errors and submit. `hidden` has
 * a default value but no input.
 */
function Sample({ errors }: { errors?: FieldError[] }) {
  form = useForm({ defaultValues: { login: 'emma', code: '1234', hidden: '' } });
  useServerErrors(form, errors, { fieldNames: { email: 'login' } });
  return (
    <Form form={form}>
      <ValidatedInput name="login" />
      <FieldWithError name="code" />
    </Form>
  );
}

it('shows every server error at a visible field or as a notice, and allows another submit', async () => {
  await waitUntilLoaded();
  const createSample = (errors?: FieldError[]) => (
    <Provider store={store}>
      <Sample errors={errors} />
    </Provider>
  );
  const view = renderWithProviders(createSample());
  view.rerender(
    createSample([
      { field: 'email', error: 'Unknown address' },
      { field: 'code', error: ' The code you entered isn’t correct ' },
      { field: 'hidden', error: 'Not from here.' },
      { field: 'captcha', error: 'Too late' },
    ]),
  );

  expect(screen.getByText('Unknown address')).toBeOnTheScreen();
  expect(screen.getByText('Der Code stimmt nicht')).toBeOnTheScreen();
  expect(takeNotices()).toEqual(['Not from here.\nToo late']);

  // `hidden` and `captcha` aren't cleared here: an error set on either would stay in the form's
  // state and keep `send` from being called.
  form.clearErrors(['login', 'code']);
  const send = jest.fn();
  await act(() => form.handleSubmit(send)());
  expect(send).toHaveBeenCalled();
});
