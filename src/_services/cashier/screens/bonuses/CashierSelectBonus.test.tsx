import { configureStore } from '@reduxjs/toolkit';
import { act, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setGiftsAction } from '@/_services/gifts/actions';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { languageChanged } from '@/core/language/actions';
import { makeGift } from '@/testing/gift';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { CashierSelectBonus } from './CashierSelectBonus';

test('the selection can’t be confirmed while the gifts load again after a change of language', async () => {
  const store = configureStore({ reducer: createRootReducer(reducers) });
  const gifts = [makeGift({ is_choosen: true })];
  store.dispatch(setGiftsAction(gifts, true));
  renderWithProviders(
    <Provider store={store}>
      <CashierSelectBonus />
    </Provider>,
  );
  const isDisabled = () => screen.getByRole('button', { name: 'Ok' }).props.accessibilityState.disabled;
  expect(isDisabled()).toBe(false);
  await act(async () => void store.dispatch(languageChanged()));
  expect(isDisabled()).toBe(true);
  await act(async () => void store.dispatch(setGiftsAction(gifts, true)));
  expect(isDisabled()).toBe(false);
});
