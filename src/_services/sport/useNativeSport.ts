import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserCurrency, useUserIsLogged } from '@/_services/user/hooks';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import {
  getInitDataSportMobileClosedBetslipSelector,
  getInitDataSportServiceSelector,
  getSportScriptUrlSelector,
} from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { go, history } from '@/core/routing/history';
import { useLocation } from '@/core/routing/Router';
import { useOnChange } from '@/core/useOnChange';
import type { WebViewHandle } from '@/platform/webView';
import { useTheme } from '@/ui/theme';
import { clearSportData, getSportDataAction, setBetsTotal } from './actions';
import { hasBetSlip, showBetSlip } from './betSlipQuery';
import { betSlipStorage } from './betSlipStorage';
import { readMessage } from './readMessage';
import { getSportDataSelect } from './selectors';
import { sportPageTemplate } from './sportPageTemplate';

/** Loads the sportsbook, and keeps it and the app in step. */
export function useNativeSport() {
  const dispatch = useDispatch();
  const webViewRef = useRef<WebViewHandle>(null);
  const [isStarted, setStarted] = useState(false);
  const sportData = useSelector(getSportDataSelect);

  const tellPage = (event: string, data?: object) => webViewRef.current?.post({ event, data, initiator: 'rn' });
  const betSlip = useBetSlip(isStarted, () => tellPage('toggleBetSlip'));

  const { name: theme } = useTheme();
  const isLogged = useUserIsLogged();
  const currency = useUserCurrency();
  const gameCurrency = useSelector(getUserGameCurrencySelector);

  /** Absent until it is read: the bets that were picked before, also on the page that this one replaces. */
  const [sessionData, setSessionData] = useState<string | null>();

  const initSport = () => {
    setStarted(false);
    setSessionData(undefined);
    betSlipStorage.read().then(setSessionData);
    betSlip.forget();
    dispatch(clearSportData());
    dispatch(getSportDataAction({ theme }));
  };
  const [attempt, setAttempt] = useState(0);
  useOnChange(initSport, isLogged, currency, gameCurrency, theme, attempt);
  useEffect(
    () => () => {
      dispatch(clearSportData());
      dispatch(setBetsTotal(0));
    },
    [dispatch],
  );
  const reload = () => setAttempt((count) => count + 1);

  const onWebViewMessage = (text: string) => {
    const message = readMessage(text);
    switch (message?.action) {
      case 'init':
        return setStarted(true);
      case 'refresh':
        return reload();
      case 'navigate':
        return go(message.route);
      case 'bets_count':
        betSlipStorage.write(message.sessionData).catch(logFailure);
        return dispatch(setBetsTotal(message.betsTotal));
      case 'betslip_opened':
        return betSlip.follow(message.isOpen);
    }
  };

  const goToBTLink = (link: string) => {
    if (link.includes('bt-path')) tellPage('btLink', { url: link.replace('bt-path=', '') });
    else if (link) go(link);
  };

  return {
    webViewRef,
    updatedSportTemplate: useSportPage(sessionData),
    isStarted,
    sportData,
    onWebViewMessage,
    goToBTLink,
    reload,
  };
}

/** The page's text, as soon as all that it needs is there. */
function useSportPage(sessionData?: string | null) {
  const sportData = useSelector(getSportDataSelect);
  const sportScriptUrl = useSelector(getSportScriptUrlSelector);
  const hideMobileBetslip = useSelector(getInitDataSportMobileClosedBetslipSelector);
  const serviceSportUrl = useSelector(getInitDataSportServiceSelector)?.url;

  if (!sportData || !sportScriptUrl || sessionData === undefined) return '';
  return sportPageTemplate({ sportData, sportScriptUrl, sessionData, hideMobileBetslip, serviceSportUrl });
}

/** Keeps the page's bet slip open while the query says so. */
function useBetSlip(isStarted: boolean, toggle: () => void) {
  const isOpen = useRef(false);
  const isWanted = hasBetSlip(useLocation().search);

  const match = () => {
    if (!isStarted || isOpen.current === isWanted) return;
    isOpen.current = isWanted;
    toggle();
  };
  // The page's own change is none to answer.
  useOnChange(match, isStarted, isWanted);

  return {
    /** A new page begins with a closed one. */
    forget: () => {
      isOpen.current = false;
    },
    follow: (isNowOpen: boolean) => {
      if (hasBetSlip(history.location.search) === isNowOpen) return;
      isOpen.current = isNowOpen;
      showBetSlip(isNowOpen);
    },
  };
}
