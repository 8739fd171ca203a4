import { act, fireEvent, screen } from '@testing-library/react-native';
import { type UseFormReturn, useForm } from 'react-hook-form';
import { Provider } from 'react-redux';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { Form } from '@/ui/form';
import { EmailOrPhone } from './EmailOrPhone';

let app: OpenedApp;
let form: UseFormReturn<{ login: string }>;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.server.close());

function Sample() {
  form = useForm({ defaultValues: { login: '' } });
  return (
    <Provider store={app.store}>
      <Form form={form}>
        <EmailOrPhone />
      </Form>
    </Provider>
  );
}

// The visitor is in Germany. "<" stands for Backspace.
it.each([
  ['015177788899', '+4915177788899'],
  ['15177788899', '+4915177788899'],
  ['0044 7911 123456', '+447911123456'],
  ['+49 0151 77888899', '+4915177888899'],
  ['\u202d+49 151\u201177888899\u202c', '+4915177888899'],
  ['0151.anna@x.org', '0151.anna@x.org'],
  ['15178<7788899', '+4915177788899'],
  ['0151778<anna@x.org', '015177anna@x.org'],
  ['007bond@x.org', '007bond@x.org'],
  ['21.07.1990@x.org', '21.07.1990@x.org'],
  ['24-7service@x.org', '24-7service@x.org'],
])('reads "%s" as %s, typed or pasted', async (text, login) => {
  renderWithProviders(<Sample />);
  const field = () => screen.getByLabelText(/^(email|phone)$/i);
  const change = (value: string) => act(async () => fireEvent.changeText(field(), value));

  for (const key of text) await change(`${field().props.value}${key}`.replace(/.<$/, ''));
  expect(form.getValues('login')).toBe(login);
  await change('');
  expect(field().props.accessibilityLabel).toBe('email');
  await change(text.replace(/.</, ''));
  expect(form.getValues('login')).toBe(login);
});
