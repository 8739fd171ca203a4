import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { EditableAddressField } from './EditableProfileField';

it('saves an address only if both fields were edited', async () => {
  const store = configureStore({ reducer: createRootReducer(reducers) });
  renderWithProviders(
    <Provider store={store}>
      <EditableAddressField placeholderStreet="Street" placeholderBuild="Building" street="High Street" />
    </Provider>,
  );
  const type = (placeholder: string, text: string) =>
    act(async () => fireEvent.changeText(screen.getByPlaceholderText(placeholder), text));
  fireEvent.press(screen.getByLabelText('Edit'));
  expect(screen.getByPlaceholderText('Street').props.value).toBe('High Street');

  await type('Building', '7');
  expect(screen.getByLabelText('Save')).toBeDisabled();
  await type('Street', 'High Street ');
  expect(screen.getByLabelText('Save')).toBeEnabled();
});
