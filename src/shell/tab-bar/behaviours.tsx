/*
 * Computes what tab bar items do and show beyond the server's data: active state, press handler,
 * count, icon, title and extra content. Each behaviour is a hook that reads the location or the
 * store and returns only the props it wants to set. `useBehaviours` runs them all and returns the
 * results by behaviour name. The three onboarding hints share `useHintSpec`, and the gift
 * behaviour adds its badge to such a hint.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useGiftsLabelCounter } from '@/_services/gifts/firstBundle';
import {
  hideOnboardingCashier,
  hideOnboardingGift,
  hideOnboardingRegistration,
} from '@/_services/gifts/onboarding/actions';
import { getOnboardingRegistrationState } from '@/_services/gifts/onboarding/selectors';
import { EOnboardingHintTypes } from '@/_services/gifts/onboarding/types';
import { hasBetSlip, showBetSlip } from '@/_services/sport/betSlipQuery';
import { getBetsTotalSelect } from '@/_services/sport/selectors';
import { ENavigationSpec, ETabBarType } from '@/core/init-data/enums';
import { getInitDataLangSettingsBySlug, getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { lazyPart } from '@/core/lazyPart';
import { go, history } from '@/core/routing/history';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { userAuthLogout } from '@/core/session/actions';
import { Badge } from '@/ui/badge';
import { SearchBox } from './SearchBox';
import type { BehaviourProps } from './types';

/**
 * Loaded only when a hint is first shown.
 */
const Onboarding = lazyPart(async () => (await import('./Onboarding')).Onboarding);

// The server assigns a behaviour to tab bar items by its name: an item with "gift" gets the props of `useGiftSpec`.

interface Hint {
  /**
   * Compared with the hint type in the store, and passed to `Onboarding`.
   */
  type: EOnboardingHintTypes;
  /**
   * Creates the action that is dispatched when the item is pressed.
   */
  hide: () => UnknownAction;
  /** Parts of paths where the hint is hidden. */
  hiddenOn: string[];
}

const registrationHint: Hint = {
  type: EOnboardingHintTypes.REGISTRATION_HINT,
  hide: hideOnboardingRegistration,
  hiddenOn: ['login', 'registration', 'fill-required-fields', 'recovery-password', 'email-confirmation', 'support'],
};
/**
 * The parts are searched anywhere in the path, so "cashier" also covers "/cashier/deposit". There
 * the gift and cashier hints are hidden, but not the registration hint.
 */
const giftHint: Hint = {
  type: EOnboardingHintTypes.GIFT_HINT,
  hide: hideOnboardingGift,
  hiddenOn: ['fill-required-fields', 'cashier', 'promo/gifts', 'promo/promotions', 'support'],
};
const cashierHint: Hint = {
  type: EOnboardingHintTypes.CASHIER_HINT,
  hide: hideOnboardingCashier,
  hiddenOn: ['fill-required-fields', 'cashier', 'support'],
};

/**
 * Returns the props of an item while its hint is shown, or an empty object, which adds nothing
 * when spread. The store holds a single hint type, so the items don't show different hints at
 * once.
 */
function useHintSpec({ type, hide, hiddenOn }: Hint): BehaviourProps {
  const dispatch = useDispatch();
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const shownHint = useSelector(getOnboardingRegistrationState);

  const path = getLocationWithoutLang(pathname);
  // This early return has to stay below the hooks, since React needs the same hook calls on each
  // render.
  if (shownHint !== type || hiddenOn.some((part) => path.includes(part))) return {};
  return {
    type: ETabBarType.ANIMATE,
    onClick: () => dispatch(hide()),
    children: (
      <Suspense>
        <Onboarding type={type} />
      </Suspense>
    ),
  };
}

const useRegistrationSpec = () => useHintSpec(registrationHint);
const useCashierSpec = () => useHintSpec(cashierHint);

/**
 * `hint` is spread first because it may have `children` of its own. These are repeated inside the
 * fragment; in the opposite order they would replace the badge whenever a hint is shown.
 */
function useGiftSpec(): BehaviourProps {
  const count = useGiftsLabelCounter();
  const hint = useHintSpec(giftHint);
  return {
    ...hint,
    count,
    children: (
      <>
        {hint.children}
        <Badge small count={count} style={stylesBase.gift} />
      </>
    ),
  };
}

/**
 * Has the same count as `useGiftSpec`, but no hint and another badge position.
 */
function useGiftLightSpec(): BehaviourProps {
  const count = useGiftsLabelCounter();
  return { count, children: <Badge small count={count} style={stylesBase.giftLight} /> };
}

/**
 * The bet slip's visibility lives in the query, so `isActive` follows the location and not a local
 * state. The badge sits at 10 from the right for up to 9 bets and at 5 from 10 bets on, which
 * makes room for the second digit.
 */
function useSportSpec(): BehaviourProps {
  const { search } = useLocation();
  const betsTotal = useSelector(getBetsTotalSelect);
  return {
    isActive: hasBetSlip(search),
    // Reads the latest query: the sportsbook may have changed it since the last render.
    onClick: () => showBetSlip(!hasBetSlip(history.location.search)),
    count: betsTotal,
    children: <Badge count={betsTotal} style={[stylesBase.bets, { right: betsTotal > 9 ? 5 : 10 }]} />,
  };
}

/** Toggles between the chart and the player's assets. */
function useFinanceSpec(): BehaviourProps {
  const { pathname, search } = useLocation();
  // Ignores the affiliate partner, which any query may contain.
  const query = new URLSearchParams(search);
  query.delete('partner');
  // Compares the whole remaining query: "?asset=true&partner=x" is active, but "?asset=true&tab=1"
  // isn't.
  const isActive = query.toString() === 'asset=true';
  return {
    isActive,
    // Pushes a complete URL, so the new query is either empty or just "asset=true".
    onClick: () => history.push(isActive ? pathname : `${pathname}?asset=true`),
  };
}

/**
 * `language` can be missing. In that case `iconSvg` is left out completely instead of being set to
 * undefined, so spreading the result doesn't overwrite an icon.
 */
function useLangSpec(): BehaviourProps {
  const { pathname, search } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const language = useSelector(getInitDataLangSettingsBySlug);
  const url = useSelector(getInitDataMediaUrlSelector);

  const path = getLocationWithoutLang(pathname);
  // Needs the path without its language part, as a prefix would make this exact comparison fail.
  const isActive = path === '/language';
  return {
    isActive,
    // The open language page already knows the page to return to.
    onClick: () => !isActive && go('/language', { state: { nextPathName: path + search } }),
    ...(language && { iconSvg: { name: language.icon, url, hasOwnColors: true } }),
  };
}

/**
 * Builds a title such as "Language: English". Without a current language, `filter` drops the
 * missing label and no colon is added. The rest comes from `useLangSpec`.
 */
function useLangFullSpec(): BehaviourProps {
  const { t } = useTranslation();
  const language = useSelector(getInitDataLangSettingsBySlug);
  return { ...useLangSpec(), title: [t('Language'), language?.label].filter(Boolean).join(': ') };
}

/**
 * Active only on "/support" itself, not on paths below it.
 */
function useSupportSpec(): BehaviourProps {
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  return {
    isActive: getLocationWithoutLang(pathname) === '/support',
    onClick: () => go('/support'),
  };
}

function useLogoutSpec(): BehaviourProps {
  const dispatch = useDispatch();
  return { onClick: () => dispatch(userAuthLogout()) };
}

function useSearchSpec(): BehaviourProps {
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();

  // "live-casino" is the part to look for, because "casino" occurs in both names. On
  // "/live-casino/roulette" the search opens at "/search/live-casino", and on "/promo" at
  // "/search/casino".
  const section = getLocationWithoutLang(pathname).includes('live-casino') ? 'live-casino' : 'casino';
  return {
    onClick: () => go(`/search/${section}`),
    children: <SearchBox />,
  };
}

/**
 * Calls each hook on every render, whichever items the bar has, because hooks must not depend on
 * the server's list. A new behaviour needs its hook called here unconditionally. Its caller also
 * renders again when any value read by these hooks changes.
 */
export function useBehaviours(): Partial<Record<ENavigationSpec, BehaviourProps>> {
  return {
    [ENavigationSpec.LANG]: useLangSpec(),
    [ENavigationSpec.LANG_FULL]: useLangFullSpec(),
    [ENavigationSpec.SUPPORT]: useSupportSpec(),
    [ENavigationSpec.REGISTRATION]: useRegistrationSpec(),
    [ENavigationSpec.GIFT]: useGiftSpec(),
    [ENavigationSpec.GIFT_LIGHT]: useGiftLightSpec(),
    [ENavigationSpec.CASHIER]: useCashierSpec(),
    [ENavigationSpec.SPORT]: useSportSpec(),
    [ENavigationSpec.FINANCE]: useFinanceSpec(),
    [ENavigationSpec.LOGOUT]: useLogoutSpec(),
    [ENavigationSpec.SEARCH]: useSearchSpec(),
  };
}

/**
 * `giftLight` centres its box 24 from the parent's left edge at any width: in a parent 100 wide it
 * reaches from -26 to 74.
 */
const stylesBase = StyleSheet.create({
  gift: { position: 'absolute', top: 16, right: 16 },
  giftLight: { position: 'absolute', top: 12, left: '-50%', width: '100%', marginLeft: 24 },
  bets: { position: 'absolute', top: 19, width: '100%' },
});
