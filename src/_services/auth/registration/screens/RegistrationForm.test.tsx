import { configureStore } from '@reduxjs/toolkit';
import { act, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { Captcha } from '../../captcha/screens';
import { RegistrationForm } from './RegistrationForm';

const steps = [[{ Comp: Captcha, opts: { name: 'captcha' } }], []];

it.each([
  ['not in the first step, where the server lists it', 0, 0],
  ['in the last step', 1, 1],
])('shows the captcha %s', async (_, step, count) => {
  renderWithProviders(
    <Provider store={configureStore({ reducer: createRootReducer(reducers) })}>
      <RegistrationForm
        fields={steps[step] ?? []}
        fieldsGlobal={steps}
        isLastStep={step === 1}
        onChange={jest.fn()}
        onSubmit={jest.fn()}
        backText="Previous"
        nextText="Next"
      />
    </Provider>,
  );
  // The form validates its fields asynchronously.
  await act(async () => {});
  expect(screen.queryAllByLabelText('captcha')).toHaveLength(count);
});
