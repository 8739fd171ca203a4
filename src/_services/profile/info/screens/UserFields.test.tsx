import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setUserLogged } from '@/_services/user/actions';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { UserFields } from './UserFields';

it('hides the link that resends the confirmation e-mail only while a new address is typed', async () => {
  const store = configureStore({ reducer: createRootReducer(reducers) });
  store.dispatch(setUserLogged({ _id: '1', email: 'old@velmora.example', can_change_email: true }));
  renderWithProviders(
    <Provider store={store}>
      <UserFields />
    </Provider>,
  );
  const resend = 'resent confirmation link';
  const [editEmail] = screen.getAllByLabelText('Edit');
  if (editEmail) fireEvent.press(editEmail);
  screen.getByText(resend);
  fireEvent.changeText(screen.getByDisplayValue('old@velmora.example'), 'new@velmora.example');
  await waitFor(() => expect(screen.queryByText(resend)).toBeNull());
});
