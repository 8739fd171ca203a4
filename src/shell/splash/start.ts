import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { loadAfterStart } from '@/app/loadAfterStart';
import { createBackoff } from '@/core/backoff';
import { getInitDataAction } from '@/core/init-data/actions';
import { getNotAllowedSelector, getSocketIOConfigSelector } from '@/core/init-data/selectors';
import { updateSystemLang } from '@/core/language/actions';
import { useLang } from '@/core/language/hooks';
import { waitUntilLoaded } from '@/core/language/i18n';
import { useTranslation } from '@/core/language/useTranslation';
import { loadPart } from '@/core/lazyPart';
import { getSocket, onSocket, startRealtime } from '@/core/realtime/socket';
import { settings } from '@/core/settings';
import { HIDDEN_SPREAD, spread } from '@/core/spread';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { useEffectOn } from '@/core/useEffectOn';
import { showBlockingAlert } from '@/platform/alert';
import { onAnyPress } from '@/platform/anyPress';
import { endApp } from '@/platform/endApp';
import { onIncomingLink } from '@/platform/incomingLinks';
import { hideNativeSplash } from '@/platform/nativeSplash';
import { loadBarsB2B2 } from '@/shell/layout/loadBarsB2B2';
import { RESPONSE_TIMEOUT } from './sagas';

/** Time for the first page to render below the splash, in ms. */
const HIDE_SPLASH_DELAY = 500;
/** Age from which init data is requested again when the network is back, in ms. */
const INIT_DATA_VALIDITY = 10 * 60_000;
/** Delay before other features load, in ms. */
const FEATURES_DELAY = 3_000;
/** Realtime events that load the other features at once, since header and tab bar show the change. */
const URGENT_EVENTS = [
  ...['balance', 'user_gifts_updated'],
  ...['user_logout', 'logout_from_sessions', 'user_blocked', 'gamstop_logout'],
];

/** Returns true once the English translations are loaded or have failed. */
export function useTranslationsReady(isConnected?: boolean) {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    if (!isConnected) return;
    const markReady = () => setReady(true);
    waitUntilLoaded().then(markReady, markReady);
  }, [isConnected]);
  return isReady;
}

let resolveRequested: () => void;

/** Resolves when the request for init data has been sent: other work can use the time until the response. */
export const initDataRequested = new Promise<void>((resolve) => {
  resolveRequested = resolve;
});

/** Requests init data, and again when the network is back after a long time. */
export function useInitData(isConnected?: boolean) {
  const dispatch = useDispatch();
  const [hasFailed, setFailed] = useState(false);
  const [retryCount, setRetryCount] = useState(0);
  const isLoaded = Boolean(useLang());
  const requestedAt = useRef(0);

  const load = () => {
    if (!isConnected || (isLoaded && Date.now() - requestedAt.current < INIT_DATA_VALIDITY)) return;
    let timer: ReturnType<typeof setTimeout>;
    const nextDelay = createBackoff(5_000);
    let isCancelled = false;
    const request = () => {
      requestedAt.current = Date.now();
      dispatch(getInitDataAction({ partner: settings.partner }, retryLater));
    };
    const retryLater = () => {
      // The stored data is as old as before: the next connection requests it again.
      requestedAt.current = 0;
      if (isCancelled) return;
      setFailed(true);
      timer = setTimeout(request, nextDelay());
    };
    // The random delay keeps phones from all sending the request when the server is back.
    if (isLoaded) timer = setTimeout(request, spread(HIDDEN_SPREAD));
    else request();
    // Leaves time for a second request by `initDataSaga`.
    const timeout = setTimeout(() => setFailed(true), 2 * RESPONSE_TIMEOUT);
    // In a timer, since the request isn't sent within `dispatch`, but right after it.
    setTimeout(resolveRequested);
    return () => {
      isCancelled = true;
      clearTimeout(timer);
      clearTimeout(timeout);
    };
  };
  useEffectOn(load, isConnected, retryCount);

  return {
    // The timeout above sets `hasFailed` even if init data has arrived.
    hasFailed: hasFailed && !isLoaded,
    retry: () => {
      setFailed(false);
      setRetryCount((number) => number + 1);
    },
  };
}

/** While the phone is online, `SplashVideo` hides the native splash earlier, as soon as the video is ready. */
export function useNativeSplash(isConnected: boolean | undefined, showSplash: boolean) {
  useEffect(() => {
    if (isConnected && showSplash) return;
    // In a timer, since a known state of the network only arrives with the second render.
    const timer = setTimeout(hideNativeSplash);
    return () => clearTimeout(timer);
  }, [isConnected, showSplash]);
}

export function useGeoBlock(translationsReady: boolean) {
  const { t } = useTranslation();
  const isCountryBlocked = useSelector(getNotAllowedSelector);
  const [alertShown, setAlertShown] = useState(false);

  useEffect(() => {
    if (!isCountryBlocked || !translationsReady || alertShown) return;
    setAlertShown(true);
    showBlockingAlert({
      title: t('Hello There!'),
      message: t('We are so sorry but we do not allow visitors from your country.'),
      // In English in all languages.
      button: 'Close',
      onPress: endApp,
    });
  }, [isCountryBlocked, translationsReady, alertShown, t]);
}

export function useAfterStart(isFirstPageShown: boolean) {
  useEffect(() => {
    if (!isFirstPageShown) return;
    // Timers, so that the page is painted first.
    const timers = [setTimeout(() => loadPart(startRealtime)), setTimeout(loadAfterStart, FEATURES_DELAY)];
    // A press may need a feature that isn't loaded yet.
    const removePressListener = onAnyPress(loadAfterStart);
    // The link from a social network signs the player in.
    const removeLinkListener = onIncomingLink((link) => /[?&]sid=/.test(link) && loadAfterStart());
    const removeEventListener = onSocket((socket) => {
      const onEvent = (name: string) => URGENT_EVENTS.includes(name) && loadAfterStart();
      socket.onAny(onEvent);
      return () => socket.offAny(onEvent);
    });
    return () => {
      timers.forEach(clearTimeout);
      removePressListener();
      removeLinkListener();
      removeEventListener();
    };
  }, [isFirstPageShown]);
}

/** Sets the realtime connection's URL from init data. */
export function useRealtimeChannel() {
  const config = useSelector(getSocketIOConfigSelector);
  useEffect(() => {
    if (config?.url) getSocket(config);
  }, [config]);
}

/** Only the header and tab bar of the layout version B2B2 are in a separate bundle. */
export function useHeaderAndTabBarReady() {
  const isB2B2 = useSelector(getLayoutVersionSelector) === ELayoutVersion.B2B2;
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    if (isB2B2) loadBarsB2B2().then(() => setLoaded(true));
  }, [isB2B2]);
  return !isB2B2 || isLoaded;
}

export function useAppReady(isLoaded: boolean) {
  const dispatch = useDispatch();
  const lang = useLang();
  const [isReady, setReady] = useState(false);
  const [showSplash, setShowSplash] = useState(true);

  useEffect(() => {
    if (!showSplash || !isLoaded || !lang) return;
    dispatch(updateSystemLang({ lang, sendRequest: false, notCheckSection: true }));
    setTimeout(() => setShowSplash(false), HIDE_SPLASH_DELAY);
    setReady(true);
  }, [showSplash, isLoaded, lang, dispatch]);

  return { isReady, showSplash };
}
