import type { Action, Reducer } from '@reduxjs/toolkit';
import { languageChanged } from '@/core/language/actions';
import { currencyChanged, userLoginSuccess } from '@/core/session/actions';
import { beginsSession } from '@/core/session/playerSession';
import type { RootState } from './state';

/** A slice that stays whole, or those of its fields that stay. */
type Lasting = { [Name in keyof RootState]?: true | (keyof RootState[Name])[] };

/** What is everybody's, or the phone's. Some of these take out by themselves what was made for one player or currency. */
const always: Lasting = {
  SEO: true,
  bannerSlider: true,
  // The server's answer to a sign-in or sign-out has already brought the next one's address of the page.
  cashier: ['cashierIframeUrl', 'cashierIframeUrlStatus', 'isMobileCardBonusOpen'],
  contributions: true,
  eventStream: true,
  gameNative: true,
  games: true,
  initData: true,
  registration: true,
  systemCaptcha: true,
  systemExchangeRates: true,
  systemLayout: true,
  systemModal: true,
  systemNotifications: true,
};

/** What is everybody's, too, but counts in one currency. */
const amounts: Lasting = { jackpots: true, promoShop: ['data', 'requestStatus'] };

const atSignIn: Lasting = {
  ...always,
  ...amounts,
  // The answer that signs in a player may have brought the player's own address.
  cashier: ['cashierIframeUrl', 'cashierIframeUrlStatus', 'cashierIframeUrlPlayer', 'isMobileCardBonusOpen'],
  onboarding: true,
  // The code that signs in a new player is confirmed there.
  profileVerification: true,
  // Bets that a visitor has picked.
  sport: true,
  // The record stays until the new one comes.
  user: ['user'],
};

const atSignOut: Lasting = {
  ...always,
  ...amounts,
  allPromo: true,
  // The server may end a session to have the address confirmed first.
  fillRequiredFields: true,
  userEmailConfirmation: true,
  promotions: ['promotionsWidgets', 'promotionsWidgetsIds'],
  sport: ['sportBanners'],
  // A sign-in that the position check refuses ends so too, and its form is still there.
  userAuthentication: true,
};

/**
 * What goes on in another currency: the player's work, and what holds no amounts, or the currency of each. Another
 * language counts like another currency; of what stays here, texts of the server's follow it by themselves.
 */
export const atOtherCurrency: Lasting = {
  ...always,
  achievements: true,
  // A payment may be away at a bank.
  cashier: [
    'cashierIframeStatus',
    'cashierIframeUpdateData',
    'cashierIframeUrl',
    'cashierIframeUrlError',
    'cashierIframeUrlPlayer',
    'cashierIframeUrlStatus',
    'cashierInvoices',
    'cashierPayout',
    'cashierPayoutStatus',
    'cashierPendingInvoices',
    'cashierSettings',
    'cashierTransactionHistoryCacheRequestDate',
    'cashierTransactionHistoryStatus',
    'cryptoPaymentData',
    'isMobileCardBonusOpen',
  ],
  cmsPage: true,
  fillRequiredFields: true,
  game: true,
  onboarding: true,
  profileFileUploader: true,
  profileHistoryGames: true,
  profileHistoryTransactions: true,
  profileLimits: ['limitsRequestStatus', 'realityCheck'],
  profilePrivacy: true,
  profileSecurity: true,
  profileVerification: true,
  promoShop: ['purchases'],
  pushChat: true,
  sport: true,
  twoFactorAuth: true,
  user: [
    'checkPasswordRequestStatus',
    'notifications',
    'setUserActiveCurrencyRequestStatus',
    'setUserCurrenciesRequestStatus',
    'user',
  ],
  userAuthentication: true,
  userEmailConfirmation: true,
};

/**
 * Empties every slice at a sign-in, a sign-out and a change of currency, but for what is named here: nobody finds what
 * another has left, and no amount stands under the sign of another currency.
 */
export const forOnePlayer =
  <State extends object>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    const lasting = findLasting(action);
    if (!state || !lasting) return reducer(state, action);
    const kept = { ...reducer(undefined, { type: 'start' }) };
    for (const [name, stays] of Object.entries(lasting)) {
      if (name in state)
        Object.assign(kept, { [name]: keep(state[name as keyof State], stays, kept[name as keyof State]) });
    }
    return reducer(kept, action);
  };

function findLasting(action: Action) {
  if (currencyChanged.match(action) || languageChanged.match(action)) return atOtherCurrency;
  if (beginsSession(action)) return userLoginSuccess.match(action) ? atSignIn : atSignOut;
  return undefined;
}

function keep<Slice>(slice: Slice, stays: true | PropertyKey[], start: Slice): Slice {
  if (stays === true) return slice;
  return { ...start, ...Object.fromEntries(stays.map((field) => [field, slice[field as keyof Slice]])) };
}
