/*
 * Runs PayoutHints against a store built from the app's own reducers and checks what the player
 * would see. The first group of cases stores one hint each and looks for its texts, which covers
 * the order of priority and the formatting of amounts. The second group watches the store's
 * dispatch and counts the modals requested for gifts. Both rely on renderHints to set the
 * language, the currency and the user before the component mounts.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, screen } from '@testing-library/react-native';
import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { Provider } from 'react-redux';
import { setUserLogged } from '@/_services/user/actions';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { setInitDataAction } from '@/core/init-data/actions';
import { showModal } from '@/system/modals/actions';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { setPayoutHintAction } from '../../actions';
import type { CashierPayoutHint } from '../../records';
import { PayoutHints } from './PayoutHints';

// The keys are whole English sentences. With separators on, i18next would split "Your balance: …"
// at the colon and look for a namespace. No translations are loaded, so `t` returns the key with
// its values filled in.
beforeAll(() =>
  i18next
    .use(initReactI18next)
    .init({ lng: 'en', keySeparator: false, nsSeparator: false, interpolation: { escapeValue: false } }),
);

/**
 * The email code is only in `allowed_docs`. The card has to show both labels but a single "Verify
 * now", since getByText throws on a second match.
 */
const docs = { user_docs: ['NO_CONFIRMED_PHONES'], allowed_docs: ['NO_CONFIRMED_EMAIL', 'NO_CONFIRMED_PHONES'] };
/**
 * In hundredths: 850 is shown as €8.50 and 2000 as €20.00.
 */
const low_balance = { user_balance: 850, min_withdrawal_value: 2000 };
const turnover_not_enough = { bets_left: 15_000, commission_percent: 10 };
const success = { withdrawal_sum: 5000, payout_median_time: '01:05:00' };

/**
 * The user is stored before rendering because PayoutHints keeps the currency of its first render.
 * The store is returned so that a test can send the hint afterwards.
 */
function renderHints() {
  const store = configureStore({ reducer: createRootReducer(reducers) });
  const currency_settings = { EUR: { minor_units: 2, symbol: '€' } };
  store.dispatch(setInitDataAction({ LANG: 'en', ROOT_LANG: 'en', CURRENCY: 'EUR', currency_settings }, true));
  store.dispatch(setUserLogged({ _id: 'ace', email: 'ace@velmora.example', currency: 'EUR' }));
  renderWithProviders(
    <Provider store={store}>
      <PayoutHints />
    </Provider>,
  );
  return store;
}

it.each<[CashierPayoutHint, (string | RegExp)[]]>([
  [
    { errors: { active_bonusbalance: 2500, ...docs }, warnings: { low_balance } },
    ['Your current bonus balance €25.00'],
  ],
  [{ errors: { active_bonusbalance: 0, ...docs } }, ['Email', 'Phone number', 'Verify now']],
  [
    { errors: { user_docs: [] } },
    ['Make sure you have verified all the required information to receive your withdrawal faster'],
  ],
  [
    { errors: { purses_confirmation_required: true } },
    ['Please confirm your new payment method by clicking link we sent you via ace@velmora.example'],
  ],
  [{ errors: {}, warnings: { low_balance }, success }, ['Your balance: €8.50', 'Minimal withdrawal amount €20.00']],
  [{ warnings: { turnover_not_enough } }, ['10% fee may be applied until €150.00 bet turnover is complete']],
  [{ warnings: { next_payout_with_commission: true } }, [/^10% fee will be applied/]],
  [{ success }, ['Available for withdrawal: €50.00', '01 hours 05 min 00 sec']],
  [{ success: { ...success, payout_median_time: '3900' } }, ['Available for withdrawal: €50.00']],
])('for %j shows %j', (hint, texts) => {
  const store = renderHints();
  expect(screen.queryByText('Payout Rules')).toBeNull();
  act(() => void store.dispatch(setPayoutHintAction(hint)));
  // Exactly one heading means exactly one card, even for hints that have both errors and warnings.
  expect(screen.getAllByText('Payout Rules')).toHaveLength(1);
  for (const text of texts) screen.getByText(text);
});

it.each([
  ['warns', 'EUR', 1],
  ['after a change of currency, doesn’t warn', 'BTC', 0],
])('%s about gifts that a payout would cancel', (_, currency, count) => {
  const store = renderHints();
  // The spy still calls the real dispatch, so the state changes as usual. Calls made during
  // rendering aren't recorded.
  const dispatch = jest.spyOn(store, 'dispatch');
  // For EUR the currency stays as it was at mounting. BTC differs from it, so the gifts that
  // arrive next must not open a modal.
  act(() => void store.dispatch(setUserLogged({ _id: 'ace', currency })));
  act(() => void store.dispatch(setPayoutHintAction({ gifts_to_cancel: [{ title: 'Weekend reload' }] })));
  expect(dispatch.mock.calls.flat().filter(showModal.match)).toHaveLength(count);
});
