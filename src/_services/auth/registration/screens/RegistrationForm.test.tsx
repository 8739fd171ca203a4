/*
 * Tests the registration form with a real store and two steps of fields. One test checks in which
 * step the captcha appears, the other that leaving the form during a check stops the submission.
 * Both mount the form through `renderForm` and let its first validation finish before they go on.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { useController } from 'react-hook-form';
import { Provider } from 'react-redux';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { Captcha } from '../../captcha/screens';
import { RegistrationForm } from './RegistrationForm';

/**
 * `step` is an index from 0, unlike the step in the URL. With two steps, index 1 makes
 * `isLastStep` true.
 */
const renderForm = (props: Pick<ComponentProps<typeof RegistrationForm>, 'fieldsGlobal' | 'onSubmit'>, step: number) =>
  renderWithProviders(
    <Provider store={configureStore({ reducer: createRootReducer(reducers) })}>
      <RegistrationForm
        fields={props.fieldsGlobal[step] ?? []}
        isLastStep={step === props.fieldsGlobal.length - 1}
        onChange={jest.fn()}
        backText="Previous"
        nextText="Next"
        {...props}
      />
    </Provider>,
  );

it.each([
  ['not in the first step, where the server lists it', 0, 0],
  ['in the last step', 1, 1],
])('shows the captcha %s', async (_, step, count) => {
  // The captcha is listed in the first step and the last step is empty, so a captcha there can't
  // come from the step's own fields.
  renderForm({ fieldsGlobal: [[{ Comp: Captcha, opts: { name: 'captcha' } }], []], onSubmit: jest.fn() }, step);
  // The form validates its fields asynchronously.
  await act(async () => {});
  // The `queryAll` variant returns an empty array when nothing matches, so a count of 0 can be
  // tested as well.
  expect(screen.queryAllByLabelText('captcha')).toHaveLength(count);
});

const checkAtServer = jest.fn();

/**
 * Renders nothing but registers a rule, so the mock runs with each validation of the form.
 */
function CheckedField() {
  useController({ name: 'email', rules: { validate: checkAtServer } });
  return null;
}

it('doesn’t go on if the visitor leaves the form before the server has checked a value', async () => {
  const onSubmit = jest.fn();
  renderForm({ fieldsGlobal: [[{ Comp: CheckedField, opts: { name: 'email' } }], []], onSubmit }, 0);
  // "Next" is enabled once the form is valid.
  await act(async () => {});
  // Forgets the calls made by the validation after mounting, so that the expectation below counts
  // only those caused by the press.
  checkAtServer.mockClear();
  fireEvent.press(screen.getByText('Next'));
  // Unmounts while the validation started by the press is still pending; `setImmediate` then lets
  // the waiting promises finish.
  screen.unmount();
  await new Promise(setImmediate);
  // Without this check the test would also pass if the press did nothing at all.
  expect(checkAtServer).toHaveBeenCalled();
  expect(onSubmit).not.toHaveBeenCalled();
});
