/*
 * Pins down which parts of the state survive a sign-in and a sign-out. Every field gets the value
 * "old", the root reducer handles the action once, and whatever still contains "old" counts as
 * preserved. The comparison is exact, so a field that is newly kept fails the test just like one
 * that is newly reset, and the lists here have to change together with the reducers.
 */
import { setUserLogout, userLoginSuccess } from '@/core/session/actions';
import { reducers } from './features';
import { createRootReducer } from './reducers';
import type { RootState } from './state';

const rootReducer = createRootReducer(reducers);
/**
 * With an undefined state each reducer returns its initial one, which supplies the names of all
 * slices and fields.
 */
const initialState = rootReducer(undefined, { type: 'start' });

/** A state in which every field of every slice has the value "old". */
const oldState = Object.fromEntries(
  Object.entries(initialState).map(([name, slice]) => [
    name,
    Array.isArray(slice) ? ['old'] : Object.fromEntries(Object.keys(slice).map((field) => [field, 'old'])),
  ]),
) as unknown as RootState;
// The reducer of this slice requires valid lists.
oldState.games = { ...initialState.games, searchWord: 'old' } as RootState['games'];

/** Lists what an action preserves: unchanged slices by name, otherwise their unchanged fields. */
function findPreserved(action: ReturnType<typeof setUserLogout | typeof userLoginSuccess>) {
  return Object.entries(rootReducer(oldState, action)).flatMap(([name, slice]) => {
    const before = oldState[name as keyof RootState];
    // The same reference means that the reducer left the whole slice alone, so its name is enough.
    // A copied slice is listed by field instead, as in "user.user".
    if (slice === before) return name;
    // Finds "old" at any depth. `?.` is needed because `JSON.stringify` returns undefined for an
    // undefined value. A slice that is a list has indexes as fields, so a copied `['old']` appears
    // as "onboarding.0".
    const fields = Object.entries(slice).filter(([, value]) => JSON.stringify(value)?.includes('old'));
    return fields.map(([field]) => `${name}.${field}`);
  });
}

/** Data that doesn't depend on the player. */
const common = [
  'SEO',
  'bannerSlider',
  'cashier.cashierIframeUrl',
  'cashier.cashierIframeUrlStatus',
  'cashier.isMobileCardBonusOpen',
  'contributions',
  'eventStream',
  'footer',
  'gameNative',
  'games',
  'initData',
  'registration.fieldsValues',
  'registration.registrationConstructor',
  'registration.registrationPartner',
  'registration.registrationStatus',
  'registration.visitorCountry',
  'systemCaptcha',
  'systemExchangeRates',
  'systemLayout',
  'systemModal',
  'systemNotifications',
];

it.each([
  [
    'sign-in',
    userLoginSuccess({ _id: 'player' }),
    [
      'cashier.cashierIframeUrlPlayer',
      'jackpots',
      'onboarding.0',
      'profileVerification',
      'promoShop.data',
      'promoShop.requestStatus',
      'sport',
      'user.user',
    ],
  ],
  [
    'sign-out',
    setUserLogout(),
    [
      'allPromo',
      'fillRequiredFields',
      'jackpots',
      'promoShop.data',
      'promoShop.requestStatus',
      'promotions.promotionsWidgets',
      'promotions.promotionsWidgetsIds',
      'registration.shouldConfirmPhone',
      'sport.sportBanners',
      'userAuthentication',
      'userEmailConfirmation',
    ],
  ],
])('resets all data of the player at a %s', (_, action, others) => {
  // Both sides are sorted, because only the set of names matters and not the order of the slices.
  expect(findPreserved(action).sort()).toEqual([...common, ...others].sort());
  const lists = (state: RootState) =>
    Object.keys(state).filter((name) => Array.isArray(state[name as keyof RootState]));
  // Slices that are lists stay lists.
  expect(lists(rootReducer(oldState, action))).toEqual(lists(initialState));
});
