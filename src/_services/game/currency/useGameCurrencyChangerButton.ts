import { useSelector } from 'react-redux';
import {
  getCurrencySettingsSelector,
  getInitDataFinanceServiceSelector,
  getInitDataSportServiceSelector,
  getIsMultiCurrencyEnabledSelector,
} from '@/core/init-data/selectors';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { EPlayGamesModalNames, usePlayGamesModal } from '../modals';

/**
 * Returns whether to show the button, and its press handler. The button is for players with several game currencies, and
 * appears on the sport and trading pages, or with `showForce` on any page.
 */
export function useGameCurrencyChangerButton(showForce = false) {
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const isMultiCurrency = useSelector(getIsMultiCurrencyEnabledSelector);
  const currencies = useSelector(getCurrencySettingsSelector) ?? {};
  const sport = useSelector(getInitDataSportServiceSelector);
  const finance = useSelector(getInitDataFinanceServiceSelector);

  const hasChoice = Object.values(currencies).filter((currency) => currency.in_game).length > 1;
  const path = getLocationWithoutLang(pathname);
  const isOnPage = showForce || path === sport?.url || path === finance?.url;
  return {
    showSportCurrencyChanger: Boolean(isMultiCurrency) && hasChoice && isOnPage,
    handleSelectGameCurrency: usePlayGamesModal(EPlayGamesModalNames.gameCurrencySelector),
  };
}
