import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setUserCurrenciesRequestStatus, setUserGameCurrencyAction } from '@/_services/user/actions';
import { getSetUserCurrenciesRequestStatusSelector, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { getCurrencySettingsSelector, getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useStatusReached } from '@/core/redux/useStatusReached';
import { history } from '@/core/routing/history';
import { leaveGame } from '@/core/routing/lastLocation';
import { useLocation } from '@/core/routing/Router';
import { useWork } from '@/core/saga/useWork';
import { getGameAllowedCurrenciesSelector } from '../selectors';

/** In what games can count: all currencies for games, or those of them that the game on screen accepts. */
export function useGameCurrencies() {
  const settings = useSelector(getCurrencySettingsSelector);
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const allowed = useSelector(getGameAllowedCurrenciesSelector);
  const gameCurrency = useSelector(getUserGameCurrencySelector) ?? '';

  return useMemo(() => {
    const isAllowed = (currency: string) => !allowed?.length || allowed.includes(currency);
    const describe = (currency: string) => {
      const { icon, label } = settings?.[currency] ?? {};
      return { currency, label, icon: icon && `${mediaUrl}/svg/${icon}` };
    };
    return {
      currencies: Object.keys(settings ?? {})
        .filter((currency) => isAllowed(currency) && settings?.[currency]?.in_game)
        .map(describe),
      current: describe(gameCurrency),
      isCurrentAllowed: isAllowed(gameCurrency),
    };
  }, [settings, mediaUrl, allowed, gameCurrency]);
}

/** Who has to choose may still leave the place where the currency counts; the window closes with it. */
export const leaveUnchosen = () =>
  /\/game(-iframe)?\//.test(history.location.pathname) ? leaveGame() : history.goBack();

/** Saves the currency for games, and closes the window once that has worked or the player is elsewhere. */
export function useSaveGameCurrency(close: () => void) {
  const dispatch = useDispatch();
  const work = useWork();
  const status = useSelector(getSetUserCurrenciesRequestStatusSelector);
  const { pathname } = useLocation();
  const [openedAt] = useState(pathname);
  const closeNow = useEffectEvent(close);

  useEffect(() => {
    if (pathname !== openedAt) closeNow();
  }, [pathname, openedAt]);

  useStatusReached(status, ERequestStatus.FULFILLED, () => {
    dispatch(setUserCurrenciesRequestStatus(ERequestStatus.INIT));
    close();
  });

  return {
    isSaving: status === ERequestStatus.PENDING,
    save: (currency: string) => {
      // What another window has saved before says nothing here.
      dispatch(setUserCurrenciesRequestStatus(ERequestStatus.INIT));
      return work(setUserGameCurrencyAction(currency));
    },
  };
}
