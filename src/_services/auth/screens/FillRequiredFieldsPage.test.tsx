/*
 * Uses a real store built from the app's reducers and mounts the page three times with it, so
 * unmounting and opening again stands for leaving the page and coming back. Typed values have to
 * survive this while required fields are missing, and have to be gone once the account was
 * complete.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setUserLogged } from '@/_services/user/actions';
import type { LoggedUser } from '@/_services/user/types';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { FillRequiredFieldsPage } from './FillRequiredFieldsPage';

const city = () => screen.getByLabelText('City').props.value;
const birthday = () => screen.getByLabelText(/^Date of Birth/).props.accessibilityLabel;

it('keeps what the player has typed while they read another page, until the account is complete', async () => {
  const store = configureStore({ reducer: createRootReducer(reducers) });
  const setFields = (values: object) =>
    store.dispatch(setUserLogged({ _id: 'emma', required_fields: ['address_city', 'year'], ...values } as LoggedUser));
  const open = async () => {
    renderWithProviders(
      <Provider store={store}>
        <FillRequiredFieldsPage />
      </Provider>,
    );
    // The form validates its fields asynchronously.
    await act(async () => {});
  };

  setFields({ address_city: '' });
  await open();
  fireEvent.changeText(screen.getByLabelText('City'), 'Berlin');
  fireEvent.press(screen.getByLabelText(/^Date of Birth/));
  fireEvent.press(screen.getByText('Ok'));
  await act(async () => {});
  // The picker's proposed date is accepted as it is, so the label is read here instead of
  // expecting a fixed date.
  const chosenBirthday = birthday();
  expect(chosenBirthday).toMatch(/\d/);

  screen.unmount();
  await open();
  expect([city(), birthday()]).toEqual(['Berlin', chosenBirthday]);

  // The page is still mounted at this point, so it can notice the completed account.
  await act(async () => setFields({ address_city: 'Berlin', year: '1990' }));
  screen.unmount();
  // The city is missing again, but the old "Berlin" must not return.
  setFields({ address_city: '' });
  await open();
  expect([city(), birthday()]).toEqual(['', 'Date of Birth']);
});
