import { setUserLogout, userLoginSuccess } from '@/core/session/actions';
import { reducers } from './features';
import { createRootReducer } from './reducers';
import type { RootState } from './state';

const rootReducer = createRootReducer(reducers);
const start = rootReducer(undefined, { type: 'start' });

/** A state in which every field of every slice is filled. */
const filled = Object.fromEntries(
  Object.entries(start).map(([name, slice]) => [
    name,
    Array.isArray(slice) ? ['left'] : Object.fromEntries(Object.keys(slice).map((field) => [field, 'left'])),
  ]),
) as unknown as RootState;
// This one looks into its lists by itself.
filled.games = { ...start.games, searchWord: 'left' } as RootState['games'];

/** The slices that hold something yet, each field by name where it isn't the whole slice. */
function findLeft(action: ReturnType<typeof setUserLogout | typeof userLoginSuccess>) {
  return Object.entries(rootReducer(filled, action)).flatMap(([name, slice]) => {
    const before = filled[name as keyof RootState];
    if (slice === before) return name;
    const fields = Object.entries(slice).filter(([, value]) => JSON.stringify(value)?.includes('left'));
    return fields.map(([field]) => `${name}.${field}`);
  });
}

const everybodys = [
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
])('resets all data of the player at a %s', (_, action, also) => {
  expect(findLeft(action).sort()).toEqual([...everybodys, ...also].sort());
  const lists = (state: RootState) =>
    Object.keys(state).filter((name) => Array.isArray(state[name as keyof RootState]));
  expect(lists(rootReducer(filled, action))).toEqual(lists(start));
});
