import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setGiftsAction, setGiftsRequestStatusAction } from '@/_services/gifts/actions';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { languageChanged } from '@/core/language/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { makeGift } from '@/testing/gift';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { CashierSelectBonus } from './CashierSelectBonus';

const gifts = [makeGift({ deposit: 10, is_choosen: true })];

function open() {
  const store = configureStore({ reducer: createRootReducer(reducers) });
  store.dispatch(setGiftsAction(gifts, true));
  renderWithProviders(
    <Provider store={store}>
      <CashierSelectBonus />
    </Provider>,
  );
  return store;
}

test('the selection can’t be confirmed while the gifts load again after a change of language', async () => {
  const store = open();
  const isDisabled = () => screen.getByRole('button', { name: 'Ok' }).props.accessibilityState.disabled;
  expect(isDisabled()).toBe(false);
  await act(async () => void store.dispatch(languageChanged()));
  expect(isDisabled()).toBe(true);
  await act(async () => void store.dispatch(setGiftsAction(gifts, true)));
  expect(isDisabled()).toBe(false);
});

test('a bonus can’t be selected while the gifts load again, which shows unless the load is short', async () => {
  jest.useFakeTimers();
  const store = open();
  const setStatus = (status: ERequestStatus) =>
    act(async () => void store.dispatch(setGiftsRequestStatusAction(status)));
  const getState = () => screen.getByRole('checkbox').props.accessibilityState;
  const press = () => fireEvent.press(screen.getByRole('checkbox'));
  await setStatus(ERequestStatus.PENDING);
  press();
  expect(getState()).toMatchObject({ checked: true, disabled: false });
  act(() => jest.advanceTimersByTime(1000));
  expect(getState()).toMatchObject({ checked: true, disabled: true });
  await setStatus(ERequestStatus.FULFILLED);
  act(() => jest.advanceTimersByTime(0));
  press();
  expect(getState()).toMatchObject({ checked: false, disabled: false });
  jest.useRealTimers();
});
