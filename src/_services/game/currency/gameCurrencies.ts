import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { setUserGameCurrencyAction } from '@/_services/user/actions';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { getCurrencySettingsSelector, getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { returnFromGame } from '@/core/routing/gameExit';
import { history } from '@/core/routing/history';
import { useLocation } from '@/core/routing/Router';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useEffectOn } from '@/core/useEffectOn';
import { getGameAllowedCurrenciesSelector } from '../selectors';

export function useGameCurrencies() {
  const settings = useSelector(getCurrencySettingsSelector);
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const allowed = useSelector(getGameAllowedCurrenciesSelector);
  const gameCurrency = useSelector(getUserGameCurrencySelector) ?? '';

  return useMemo(() => {
    const isAllowed = (currency: string) => !allowed?.length || allowed.includes(currency);
    const getCurrency = (currency: string) => {
      const { icon, label } = settings?.[currency] ?? {};
      return { currency, label, icon: icon && `${mediaUrl}/svg/${icon}` };
    };
    return {
      currencies: Object.keys(settings ?? {})
        .filter((currency) => isAllowed(currency) && settings?.[currency]?.in_game)
        .map(getCurrency),
      current: getCurrency(gameCurrency),
      isCurrentAllowed: isAllowed(gameCurrency),
    };
  }, [settings, mediaUrl, allowed, gameCurrency]);
}

/** The modals that ask for a game currency close by themselves when the page changes. */
export const leaveWithoutCurrency = () =>
  /\/game(-iframe)?\//.test(history.location.pathname) ? returnFromGame() : history.goBack();

/** Closes the modal after saving, and also when the page changes. */
export function useSaveGameCurrency(close: () => void) {
  const dispatchAndWait = useDispatchAndWait();
  const { pathname } = useLocation();
  const [initialPathname] = useState(pathname);
  useEffectOn(() => pathname !== initialPathname && close(), pathname);

  return async (currency: string) => {
    if (await dispatchAndWait(setUserGameCurrencyAction(currency))) close();
  };
}
