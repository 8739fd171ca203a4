import { configureStore } from '@reduxjs/toolkit';
import { screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setUserLogged } from '@/_services/user/actions';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { setInitDataAction } from '@/core/init-data/actions';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { PlayerHeader } from './PlayerHeader';

it('limits the text size, so that balance and currency fit next to each other', async () => {
  const store = configureStore({ reducer: createRootReducer(reducers) });
  const currency_settings = { EUR: { minor_units: 2, in_game: true } };
  store.dispatch(setInitDataAction({ LANG: 'en', multi_currency_enabled: true, currency_settings }, true));
  store.dispatch(
    setUserLogged({ _id: '1', currency: 'EUR', balance: 128_450, currencies: { EUR: { balance: 128_450 } } }),
  );
  renderWithProviders(
    <Provider store={store}>
      <PlayerHeader />
    </Provider>,
  );
  for (const text of ['1,284.50', 'EUR']) {
    expect(await screen.findByText(text)).toHaveProp('maxFontSizeMultiplier', 1.3);
  }
});
