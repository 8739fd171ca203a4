import { configureStore } from '@reduxjs/toolkit';
import { screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { UserCustomModal } from './UserCustomModal';

it("unescapes all of the message's texts", () => {
  const data = { title: 'Cash &amp; gifts', text: 'Spins &amp; more', button: { text: 'Terms &amp; prizes' } };
  const store = configureStore({ reducer: () => ({ initData: {} }) });
  renderWithProviders(
    <Provider store={store}>
      <UserCustomModal id="userCustomModal" settings={{ data }} />
    </Provider>,
  );
  for (const text of ['Cash & gifts', 'Spins & more', 'Terms & prizes']) screen.getByText(text);
});
