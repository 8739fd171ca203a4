import '@/app/features';
import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { Provider } from 'react-redux';
import { ECashierNotificationNames as cashier } from '@/_services/cashier/notifications';
import { EContestsNotificationNames as contests } from '@/_services/contests/notifications';
import { EPromoNotificationNames as promo } from '@/_services/gifts/notifications';
import { EResponsibleGamingNotificationNames as limits } from '@/_services/responsible-gaming/notifications';
import { EShopNotificationNames as shop } from '@/_services/shop/notifications';
import { loadAfterStart } from '@/app/loadAfterStart';
import { numberedPlurals } from '@/core/language/numberedPlurals';
import { history } from '@/core/routing/history';
import { addBackHandler } from '@/platform/backHandlers';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { showNotification } from './actions';
import { NotificationList } from './NotificationList';
import { systemNotificationsReducers } from './reducer';
import { ESystemNotificationNames as system } from './system';
import type { NotificationRecord } from './types';

beforeAll(() =>
  i18next
    .use(numberedPlurals)
    .use(initReactI18next)
    .init({
      lng: 'en',
      keySeparator: false,
      nsSeparator: false,
      interpolation: { escapeValue: false },
      resources: { en: { translation: { hourValue: '{{count}} hour', hourValue_plural: '{{count}} hours' } } },
    }),
);

// The alerts load with everything else that the first page doesn't need.
beforeAll(() => loadAfterStart());

const player = { _id: 'player', email: 'emma@velmora.example', currency: 'EUR', game_currency: 'EUR' };

function show(
  id: string,
  settings?: object,
  {
    initData = {},
    user = player,
    modals = [],
    others = [],
  }: { initData?: object; user?: object; modals?: object[]; others?: NotificationRecord[] } = {},
) {
  const state = {
    initData: { lang: 'en', defaultLang: 'en', rootLang: 'en', currencySettings: {}, services: {}, ...initData },
    user: { user },
    promoGifts: { data: [] },
    cashier: { cashierIframeUpdateData: {} },
    systemModal: modals,
  };
  history.push('/start');
  const store = configureStore({
    reducer: (before: { systemNotifications?: NotificationRecord[] } = {}, action) => ({
      ...state,
      systemNotifications: systemNotificationsReducers(before.systemNotifications, action),
    }),
  });
  for (const one of [{ id, status: 'warning', settings } as const, ...others]) store.dispatch(showNotification(one));
  renderWithProviders(
    <Provider store={store}>
      <NotificationList />
    </Provider>,
  );
  return store;
}

const currentPath = () => history.location.pathname;

test.each<[string, object | undefined, string]>([
  [system.serverMessage500, undefined, 'Server error'],
  [cashier.payoutConfirmSuccessAlert, { isConfirmed: '0' }, 'Payout has been canceled'],
  [limits.userLimitTakeBreakMaxWeeks, { regulation: 'ontario' }, "You can't take a break for more than 90 days"],
  [limits.userLimitTakeBreakMaxWeeks, { regulation: 'mga' }, "You can't take a break for more than 6 weeks"],
  [
    promo.giftTournamentBoosterActivated,
    { multiplier: 2, hours: 1 },
    'Booster is activated! All points multiplied x2 for 1 hour.',
  ],
  [contests.userContestQualifiedAlert, { name: 'Q&amp;A' }, 'You have qualified for the following contest Q&A!'],
])('%s with %j shows "%s"', async (id, settings, text) => {
  show(id, settings);
  await screen.findByText(text);
});

const services = { sport: { url: '/sports' } };

test.each<[string, object, object, string]>([
  ['of the sportsbook', { event: { type: 'sport' }, button_url: '/football' }, { services }, '/sports/football'],
  ['of an absent sportsbook', { event: { type: 'sport' }, m_button_url: '/m' }, { isMobile: true }, '/m'],
  ['on a phone', { button_url: '/desk', m_button_url: '/m' }, { isMobile: true, services }, '/m'],
  ['elsewhere', { button_url: '/desk', m_button_url: '/m' }, { isMobile: false }, '/desk'],
  ['on a phone, without a URL for phones', { button_url: '/desk' }, { isMobile: true }, '/'],
  ['that leads nowhere', {}, {}, '/start'],
])('the button of a message %s', async (_, message, initData, target) => {
  show(system.wsAlert, { text: { en: 'News' }, button_text: { en: 'Look' }, ...message }, { initData });
  fireEvent.press(await screen.findByText('Look'));
  expect(currentPath()).toBe(target);
});

it('closes the open modal, which would cover the page that the button opens', async () => {
  const close = jest.fn(() => true);
  const remove = addBackHandler(close, { isOverlay: true });
  show(system.wsAlert, { text: { en: 'News' }, button_text: { en: 'Look' }, m_button_url: '/desk' }, { modals: [{}] });
  fireEvent.press(await screen.findByText('Look'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(currentPath()).toBe('/desk');
  remove();
});

test.each([
  [true, '/account/profile/limits/deposit-limits'],
  [false, '/account/profile/limits/spending-limits'],
])('the notice about the spend limit (under Malta’s rules: %s) links to %s', async (isMalta, target) => {
  show(limits.userLimitsIncreaseSpendLimit, {}, { initData: { isMalta } });
  fireEvent.press(await screen.findByRole('link'));
  expect(currentPath()).toBe(target);
  screen.getByText(/You may now/);
});

test.each([false, true])('the cashier opens only for players who aren’t frozen (frozen: %s)', async (freezed) => {
  show(shop.shopNotEnoughFund, {}, { user: { ...player, freezed } });
  await screen.findByText("You don't have enough money to pay for this item");
  expect(Boolean(screen.queryByText('Deposit'))).toBe(!freezed);
});

test.each([
  ['fails to render', system.wsAlert, { text: { en: Object.create(null) } }],
  ['has no text', system.wsAlert, { button_text: { en: 'Look' } }],
  ['is not registered', 'constructor', undefined],
])('one that %s is closed, but not the next one with its id', async (_, id, settings) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  show(id, settings, { others: [{ id: system.wsAlert, settings: { text: { en: 'News' } } }] });
  await screen.findByText('News');
});
