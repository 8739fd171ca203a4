import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { waitUntilLoaded } from '@/core/i18n/i18n';
import { getInitDataAction } from '@/core/init-data/actions';
import { getNotAllowedSelector, getSocketIOConfigSelector } from '@/core/init-data/selectors';
import { updateSystemLang } from '@/core/language/actions';
import { useLang } from '@/core/language/hooks';
import { getSocket } from '@/core/realtime/socket';
import { settings } from '@/core/settings';
import { showFinalAlert } from '@/platform/alert';
import { endApp } from '@/platform/endApp';
import { hideNativeSplash } from '@/platform/nativeSplash';

const UNCOVER_DELAY = 500;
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

/** Asks for init data at every connection, and again with growing pauses while there is none to start with. */
export function useInitData(isConnected?: boolean) {
  const dispatch = useDispatch();
  const isRefused = useSelector(getNotAllowedSelector);
  const isMissing = !useLang() && !isRefused;

  useEffect(() => {
    if (isConnected) dispatch(getInitDataAction({ partner: settings.partner }));
  }, [isConnected, dispatch]);

  useEffect(() => {
    if (!isConnected || !isMissing) return;
    let pause = FIRST_PAUSE;
    const askAgain = () => {
      dispatch(getInitDataAction({ partner: settings.partner }));
      pause = Math.min(pause * 2, LONGEST_PAUSE);
      timer = setTimeout(askAgain, pause);
    };
    let timer = setTimeout(askAgain, pause);
    return () => clearTimeout(timer);
  }, [isConnected, isMissing, dispatch]);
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

export function useRealtimeChannel() {
  const config = useSelector(getSocketIOConfigSelector);
  useEffect(() => {
    if (config?.url) getSocket(config);
  }, [config]);
}

/** Sets the language that init data gives, and uncovers the app a moment later. */
export function useFirstLanguage(translationsReady: boolean) {
  const dispatch = useDispatch();
  const lang = useLang();
  const [showSplash, setShowSplash] = useState(true);

  useEffect(() => {
    if (!showSplash || !translationsReady || !lang) return;
    dispatch(updateSystemLang({ lang, sendRequest: false, notCheckSection: true }));
    setTimeout(() => setShowSplash(false), UNCOVER_DELAY);
  }, [showSplash, translationsReady, lang, dispatch]);

  return { isReady: translationsReady && Boolean(lang), showSplash };
}
