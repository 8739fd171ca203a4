import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserCurrency, useUserField, useUserIsLogged } from '@/_services/user/hooks';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import {
  getInitDataSportMobileClosedBetslipSelector,
  getInitDataSportServiceSelector,
  getSportScriptUrlSelector,
} from '@/core/init-data/selectors';
import { go, history } from '@/core/routing/history';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';
import type { WebViewHandle } from '@/platform/webView';
import { useTheme } from '@/ui/theme';
import { clearSportData, getSportDataAction, setBetsTotal } from './actions';
import { hasBetSlip, showBetSlip } from './betSlipQuery';
import { betSlipStorage } from './betSlipStorage';
import { readMessage } from './readMessage';
import { getSportDataSelect } from './selectors';
import { sportPageTemplate } from './sportPageTemplate';

/** Loads the sportsbook's page and handles the messages between it and the app. */
export function useNativeSport() {
  const dispatch = useDispatch();
  const webViewRef = useRef<WebViewHandle>(null);
  const [isStarted, setStarted] = useState(false);
  const sportData = useSelector(getSportDataSelect);

  const postToPage = (event: string, data?: object) => webViewRef.current?.post({ event, data, initiator: 'rn' });
  const betSlip = useBetSlip(isStarted, () => postToPage('toggleBetSlip'));
  usePageInUrl(isStarted, (url) => postToPage('btLink', { url }));

  const { name: theme } = useTheme();
  const isLogged = useUserIsLogged();
  const playerId = useUserField('_id');
  const currency = useUserCurrency();
  const gameCurrency = useSelector(getUserGameCurrencySelector);

  /** Undefined until the stored session is read. */
  const [sessionData, setSessionData] = useState<string | null>();

  const load = () => {
    setStarted(false);
    setSessionData(undefined);
    betSlipStorage.read(playerId).then(setSessionData);
    betSlip.markClosed();
    dispatch(clearSportData());
    dispatch(getSportDataAction({ theme }));
  };
  useEffectOn(load, isLogged, currency, gameCurrency, theme);
  useEffect(
    () => () => {
      dispatch(clearSportData());
      dispatch(setBetsTotal(0));
    },
    [dispatch],
  );

  const onWebViewMessage = (text: string) => {
    const message = readMessage(text);
    switch (message?.action) {
      case 'init':
        return setStarted(true);
      case 'refresh':
        return load();
      case 'navigate':
        return go(message.route);
      case 'bets_count':
        betSlipStorage.write(message.sessionData, playerId);
        return dispatch(setBetsTotal(message.betsTotal));
      case 'betslip_opened':
        return betSlip.handleChange(message.isOpen);
    }
  };

  /** Opens a banner's link: "bt-path=/football" is a page of the sportsbook, "/promotions" a page of the app. */
  const goToBTLink = (link: string) => {
    if (link.includes('bt-path')) postToPage('btLink', { url: link.replace('bt-path=', '') });
    else if (link) go(link);
  };

  return {
    webViewRef,
    updatedSportTemplate: useSportPageHtml(sessionData),
    isStarted,
    sportData,
    onWebViewMessage,
    goToBTLink,
    reload: load,
  };
}

/** Returns the HTML page, or an empty string until its data is loaded. */
function useSportPageHtml(sessionData?: string | null) {
  const sportData = useSelector(getSportDataSelect);
  const sportScriptUrl = useSelector(getSportScriptUrlSelector);
  const hideMobileBetslip = useSelector(getInitDataSportMobileClosedBetslipSelector);
  const serviceSportUrl = useSelector(getInitDataSportServiceSelector)?.url;

  if (!sportScriptUrl || sessionData === undefined) return '';
  return sportPageTemplate({ sportData, sportScriptUrl, sessionData, hideMobileBetslip, serviceSportUrl });
}

/** Opens the sportsbook's page that the URL contains, such as "/football" for "/sports/football". */
function usePageInUrl(isStarted: boolean, openPage: (url: string) => void) {
  const sportUrl = useSelector(getInitDataSportServiceSelector)?.url;
  const path = useGetLocation().getLocationWithoutLang(useLocation().pathname);
  const isLogged = useUserIsLogged();

  const openPageInUrl = () => {
    if (!isStarted || !sportUrl || !path.startsWith(`${sportUrl}/`)) return;
    openPage(path.slice(sportUrl.length));
    // The URL doesn't follow the player inside the sportsbook. A visitor's URL stays, for the return from the sign-in.
    if (isLogged) go(sportUrl, { replace: true });
  };
  useEffectOn(openPageInUrl, isStarted, path);
}

/** Synchronizes the page's bet slip with the URL. */
function useBetSlip(isStarted: boolean, toggle: () => void) {
  const isOpenInPage = useRef(false);
  const isOpenInUrl = hasBetSlip(useLocation().search);

  const syncPage = () => {
    if (!isStarted || isOpenInPage.current === isOpenInUrl) return;
    isOpenInPage.current = isOpenInUrl;
    toggle();
  };
  useEffectOn(syncPage, isStarted, isOpenInUrl);

  return {
    /** Call this before the page reloads, which closes its bet slip. */
    markClosed: () => {
      isOpenInPage.current = false;
    },
    handleChange: (isNowOpen: boolean) => {
      // The page also reports the app's own toggles.
      if (hasBetSlip(history.location.search) === isNowOpen) return;
      isOpenInPage.current = isNowOpen;
      showBetSlip(isNowOpen);
    },
  };
}
