import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { loadAfterStart } from '@/app/later';
import { waitUntilLoaded } from '@/core/i18n/i18n';
import { useTranslation } from '@/core/i18n/useTranslation';
import { getInitDataAction } from '@/core/init-data/actions';
import { getNotAllowedSelector, getSocketIOConfigSelector } from '@/core/init-data/selectors';
import { updateSystemLang } from '@/core/language/actions';
import { useLang } from '@/core/language/hooks';
import { loadPart } from '@/core/lazyPart';
import { getSocket, startRealtime } from '@/core/realtime/socket';
import { settings } from '@/core/settings';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { useOnChange } from '@/core/useOnChange';
import { showFinalAlert } from '@/platform/alert';
import { onAnyPress } from '@/platform/anyPress';
import { endApp } from '@/platform/endApp';
import { hideNativeSplash } from '@/platform/nativeSplash';
import { loadSecondBars } from '@/shell/layout/secondDesign';
import { PATIENCE } from './sagas';

const UNCOVER_DELAY = 500;
/** Leaves the first page's own pictures and data their turn. */
const FEATURES_DELAY = 3_000;
const FIRST_PAUSE = 5_000;
const LONGEST_PAUSE = 60_000;

/** True once the wait for the translations has ended. Without them the texts stand in English. */
export function useTranslations(isConnected?: boolean) {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    if (!isConnected) return;
    const ready = () => setReady(true);
    waitUntilLoaded().then(ready, ready);
  }, [isConnected]);
  return isReady;
}

let announce: () => void;

/** The server has been asked for init data: until it answers there is time for other work. */
export const whenInitDataIsAsked = new Promise<void>((resolve) => {
  announce = resolve;
});

/**
 * Asks for init data at every connection, and after a failure again with growing pauses, or when the player wants it.
 * A slow answer is waited for, but when the second try has brought none either, the player hears of it.
 */
export function useInitData(isConnected?: boolean) {
  const dispatch = useDispatch();
  const [hasFailed, setFailed] = useState(false);
  const [wish, setWish] = useState(0);

  const askForInitData = () => {
    if (!isConnected) return;
    let timer: ReturnType<typeof setTimeout>;
    let pause = FIRST_PAUSE;
    let isOver = false;
    const ask = () => dispatch(getInitDataAction({ partner: settings.partner }, askLater));
    const askLater = () => {
      if (isOver) return;
      setFailed(true);
      timer = setTimeout(ask, pause);
      pause = Math.min(pause * 2, LONGEST_PAUSE);
    };
    ask();
    const silence = setTimeout(() => setFailed(true), 2 * PATIENCE);
    // The request goes out a few steps later.
    setTimeout(announce);
    return () => {
      isOver = true;
      clearTimeout(timer);
      clearTimeout(silence);
    };
  };
  useOnChange(askForInitData, isConnected, wish);

  return {
    hasFailed,
    retry: () => {
      setFailed(false);
      setWish((number) => number + 1);
    },
  };
}

/** With a network the splash video takes over from the native splash once it has loaded. */
export function useNativeSplash(isConnected?: boolean) {
  useEffect(() => {
    if (!isConnected) hideNativeSplash();
  }, [isConnected]);
}

/** Tells visitors of a country that the brand doesn't serve, and ends the app. */
export function useGeoBlock(translationsReady: boolean) {
  const { t } = useTranslation();
  const isRefused = useSelector(getNotAllowedSelector);
  const [alertShown, setAlertShown] = useState(false);

  useEffect(() => {
    if (!isRefused || !translationsReady || alertShown) return;
    setAlertShown(true);
    showFinalAlert({
      title: t('Hello There!'),
      message: t('We are so sorry but we do not allow visitors from your country.'),
      button: 'Close',
      onPress: endApp,
    });
  }, [isRefused, translationsReady, alertShown, t]);
}

/** Loads what the first page does without, once it shows. */
export function useAfterStart(isFirstPageShown: boolean) {
  useEffect(() => {
    if (!isFirstPageShown) return;
    // The page is drawn first.
    const timers = [setTimeout(() => loadPart(startRealtime)), setTimeout(loadAfterStart, FEATURES_DELAY)];
    // What a press asks for may be the work of a feature that is still to come.
    const stop = onAnyPress(loadAfterStart);
    return () => {
      timers.forEach(clearTimeout);
      stop();
    };
  }, [isFirstPageShown]);
}

export function useRealtimeChannel() {
  const config = useSelector(getSocketIOConfigSelector);
  useEffect(() => {
    if (config?.url) getSocket(config);
  }, [config]);
}

/** True once the bars of the brand's design are there: those of the second one begin to load when the server names it. */
export function useDesign() {
  const isSecond = useSelector(getLayoutVersionSelector) === ELayoutVersion.B2B2;
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    if (isSecond) loadSecondBars().then(() => setLoaded(true));
  }, [isSecond]);
  return !isSecond || isLoaded;
}

/** Sets the language that init data gives, has the app drawn in it, and uncovers it a moment later. */
export function useFirstLanguage(translationsReady: boolean) {
  const dispatch = useDispatch();
  const lang = useLang();
  const [isReady, setReady] = useState(false);
  const [showSplash, setShowSplash] = useState(true);

  useEffect(() => {
    if (!showSplash || !translationsReady || !lang) return;
    dispatch(updateSystemLang({ lang, sendRequest: false, notCheckSection: true }));
    setTimeout(() => setShowSplash(false), UNCOVER_DELAY);
    setReady(true);
  }, [showSplash, translationsReady, lang, dispatch]);

  return { isReady, showSplash };
}
