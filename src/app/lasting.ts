import type { Reducer } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/core/session/actions';
import { beginsSession } from '@/core/session/playerSession';
import type { RootState } from './reducers';

/** A slice that stays whole, or those of its fields that stay. */
type Lasting = { [Name in keyof RootState]?: true | (keyof RootState[Name])[] };

/** What is everybody's, or the phone's. Some of these take out by themselves what was made for one player. */
const always: Lasting = {
  SEO: true,
  bannerSlider: true,
  // The server's answer to a sign-in or sign-out has already brought the next one's address of the page.
  cashier: ['cashierIframeUrl', 'cashierIframeUrlStatus', 'isMobileCardBonusOpen'],
  contributions: true,
  eventStream: true,
  footer: true,
  gameNative: true,
  games: true,
  initData: true,
  jackpots: true,
  promoShop: true,
  registration: true,
  systemCaptcha: true,
  systemExchangeRates: true,
  systemLayout: true,
  systemModal: true,
  systemNotifications: true,
};

const atSignIn: Lasting = {
  ...always,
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
  allPromo: true,
  // The server may end a session to have the address confirmed first.
  fillRequiredFields: true,
  userEmailConfirmation: true,
  promotions: ['promotionsWidgets', 'promotionsWidgetsIds'],
  sport: ['sportBanners'],
  // A sign-in that the position check refuses ends so too, and its form is still there.
  userAuthentication: true,
};

/** Empties every slice at a sign-in and a sign-out, but for what is named here: nobody finds what another has left. */
export const forOnePlayer =
  <State extends object>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    if (!state || !beginsSession(action)) return reducer(state, action);
    const kept = { ...reducer(undefined, { type: 'start' }) };
    for (const [name, stays] of Object.entries(userLoginSuccess.match(action) ? atSignIn : atSignOut)) {
      if (name in state)
        Object.assign(kept, { [name]: keep(state[name as keyof State], stays, kept[name as keyof State]) });
    }
    return reducer(kept, action);
  };

function keep<Slice>(slice: Slice, stays: true | PropertyKey[], start: Slice): Slice {
  if (stays === true) return slice;
  return { ...start, ...Object.fromEntries(stays.map((field) => [field, slice[field as keyof Slice]])) };
}
