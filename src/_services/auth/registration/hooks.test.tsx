/*
 * Tests the hooks that keep the registration's step and options in the URL: each test pushes a
 * path to the shared `history`, renders the hooks, and reads their result or the new URL. The
 * first tests share a store that has just the registration's reducer, so an id dispatched in one
 * of them stays for the next. The last test builds its own store with the app's root reducer,
 * because it renders the hook for the form's fields.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { reducers } from '@/app/features';
import { createRootReducer } from '@/app/reducers';
import { history } from '@/core/routing/history';
import { AppRouter } from '@/core/routing/Router';
import { setRegistrationConstructorAction, setRegistrationField, setShouldConfirmUserPhoneAction } from './actions';
import { useGetRegistrationSearchParams, useRegistrationPageQueries } from './hooks';
import { userRegistration } from './reducer';
import { useRegistrationConstructorFields } from './screens/fields/useRegistrationConstructorFields';
import { RegistrationContextWrapper } from './screens/RegistrationContext';

const store = configureStore({ reducer: combineReducers({ registration: userRegistration }) });

function wrapper({ children }: { children: ReactNode }) {
  return (
    <Provider store={store}>
      <AppRouter>{children}</AppRouter>
    </Provider>
  );
}

const currentUrl = () => history.location.pathname + history.location.search;

/**
 * Calls both hooks in one component, so that their values belong to the same render.
 */
function open(path: string) {
  history.push(path);
  return renderHook(() => ({ ...useGetRegistrationSearchParams(), ...useRegistrationPageQueries() }), { wrapper })
    .result;
}

// `parseInt` gives NaN for "" and "one" and 0 for "0", and `|| 1` replaces these with 1. It
// ignores the "x" of "2x", and a negative number passes through.
it.each([
  ['', 1],
  ['0', 1],
  ['one', 1],
  ['2x', 2],
  ['-2', -2],
])('reads step "%s" as %i', (text, step) => {
  expect(open(`/registration?step=${text}`).current.step).toBe(step);
});

// The store has the number 7 and the URL the text "7". They count as the same id, so the number is
// returned. Nothing stored matches 8, which stays a text.
it('returns the user id in the type in which the server sent it', () => {
  store.dispatch(setShouldConfirmUserPhoneAction({ phone: '1', userId: 7 }));
  expect(open('/registration?phone=1&userId=7').current.userId).toBe(7);
  expect(open('/registration?phone=1&userId=8').current.userId).toBe('8');
});

type Navigation = ReturnType<typeof useRegistrationPageQueries>;

// A new step drops `phone` and `userId` but keeps the other parameters. Without `step` in the URL
// the step is 1, so going back would lead to 0, and the whole query is replaced by `step=1`.
it.each<[string, (navigation: Navigation) => void, string]>([
  ['?step=2&type=email', ({ goToNextStep }) => goToNextStep(), '/registration?step=3&type=email'],
  [
    '?type=phone&phone=1&userId=2&back=%2Flogin',
    ({ goToStep }) => goToStep(1),
    '/registration?type=phone&back=%2Flogin&step=1',
  ],
  ['?type=phone&phone=1', ({ goToPrevStep }) => goToPrevStep(), '/registration?step=1'],
  ['?step=2&confirmed=1', ({ cleanStep }) => cleanStep(), '/registration?confirmed=1'],
])('updates the URL from %s', (query, move, expected) => {
  const { current } = open(`/registration${query}`);
  act(() => move(current));
  expect(currentUrl()).toBe(expected);
});

// Both calls come from the render with step 1, so each of them asks for step 2.
it('goes one step further when "Next" is pressed again before the new step is rendered', () => {
  const { goToNextStep } = open('/registration?step=1').current;
  act(() => {
    goToNextStep();
    goToNextStep();
  });
  expect(currentUrl()).toBe('/registration?step=2');
});

// The "+" has to be written as `%2B`, otherwise it would be read back as a space. The last line
// checks this by opening the resulting URL.
it('redirects from the sign-in to the SMS code, with the encoded phone number', () => {
  const navigation = open('/login').current;
  const options = { phone: '+4915177788899', userId: 'u1', pathname: '/de/registration', back: '/login' };
  act(() => navigation.goToSignUpByPhoneWithPhoneQuery(options));
  expect(currentUrl()).toBe('/de/registration?step=1&type=phone&phone=%2B4915177788899&userId=u1&back=%2Flogin');
  expect(open(currentUrl()).current.phone).toBe(options.phone);
});

// This URL has no `step`, so `cleanStep` resets only the store.
it('adds no history entry for an unchanged URL', () => {
  const { cleanStep } = open('/casino?confirmed=2').current;
  const { index } = history;
  act(() => cleanStep());
  expect(history.index).toBe(index);
});

it('selects the default currency if the chosen one is no longer offered', () => {
  const form = configureStore({ reducer: createRootReducer(reducers) });
  const offer = (...CURRENCY_LIST: string[]) =>
    form.dispatch(
      setRegistrationConstructorAction({
        form: { email: [[{ name: 'currency' }]] },
        currency_preset: 'EUR',
        CURRENCY_LIST,
      }),
    );
  offer('EUR', 'USD', 'GBP');
  renderHook(() => useRegistrationConstructorFields(), {
    wrapper: ({ children }) => (
      <Provider store={form}>
        <AppRouter>
          <RegistrationContextWrapper>{children}</RegistrationContextWrapper>
        </AppRouter>
      </Provider>
    ),
  });
  const selected = () => form.getState().registration.fieldsValues.currency?.value;
  act(() => void form.dispatch(setRegistrationField('currency', { value: 'USD' })));
  // USD is still offered and stays selected. The next list lacks it, so the selection falls back
  // to `currency_preset`, EUR.
  act(() => void offer('EUR', 'USD'));
  expect(selected()).toBe('USD');
  act(() => void offer('EUR', 'GBP'));
  expect(selected()).toBe('EUR');
});
