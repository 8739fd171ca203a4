/*
 * Connects a screen to the terminal's store data: it hands out the data, a template computed from
 * it, a manual reload and a ready-made error notice. Loading runs through the store: the hook
 * dispatches a clear and a request, and the selector brings the result back on a later render.
 * While the screen is mounted, the support chat button is hidden.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EPlayGamesNotificationNames, usePlayGamesNotification } from '@/_services/game/notifications';
import { getDataLanguage } from '@/_services/games/selectors';
import { setSupportChatButtonStateAction } from '@/_services/support/actions';
import { useUserCurrency, useUserIsLogged } from '@/_services/user/hooks';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { useEffectOn } from '@/core/useEffectOn';
import { clearKestrixData, getKestrixData } from './actions';
import { kestrixPageTemplate } from './kestrixPageTemplate';
import { getKestrixDataSelect } from './selectors';

/** Loads the data of the trading terminal. Reloads it when the player, the currency or the language changes. */
export function useLoadKestrix() {
  const dispatch = useDispatch();
  const isLogged = useUserIsLogged();
  const lang = useSelector(getDataLanguage);
  const currency = useUserCurrency();
  const gameCurrency = useSelector(getUserGameCurrencySelector);
  const kestrixData = useSelector(getKestrixDataSelect);
  const showNotice = usePlayGamesNotification(EPlayGamesNotificationNames.gameNotPlayableWithBonusAlert);

  // Clears before requesting, so that data of the former player, currency or language doesn't stay
  // in the store while the new request runs. The same function serves as the caller's manual
  // reload.
  const loadTerminal = () => {
    dispatch(clearKestrixData());
    dispatch(getKestrixData());
  };
  useEffectOn(loadTerminal, isLogged, gameCurrency, currency, lang);

  // Depends on dispatch alone, so a reload doesn't make the chat button flicker. On leaving, the
  // cleanup undoes both effects on the store: it shows the button again and drops the data.
  useEffect(() => {
    dispatch(setSupportChatButtonStateAction('hide'));
    return () => {
      dispatch(setSupportChatButtonStateAction('show'));
      dispatch(clearKestrixData());
    };
  }, [dispatch]);

  return {
    template: kestrixPageTemplate(kestrixData),
    kestrixData,
    load: loadTerminal,
    showNotPlayableWithBonusAlert: () => showNotice({ status: 'error', delay: 4000, showOnAllPages: true }),
  };
}
