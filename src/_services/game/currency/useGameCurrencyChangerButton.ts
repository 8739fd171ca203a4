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

/** Only the sport and trading pages show the button, or any page with `showForce`. */
export function useGameCurrencyChangerButton(showForce = false) {
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const isMultiCurrency = useSelector(getIsMultiCurrencyEnabledSelector);
  const currencies = useSelector(getCurrencySettingsSelector) ?? {};
  const sport = useSelector(getInitDataSportServiceSelector);
  const trading = useSelector(getInitDataFinanceServiceSelector);

  const hasChoice = Object.values(currencies).filter((currency) => currency.in_game).length > 1;
  const path = getLocationWithoutLang(pathname);
  const isShownHere = showForce || path === sport?.url || path === trading?.url;
  return {
    showSportCurrencyChanger: Boolean(isMultiCurrency) && hasChoice && isShownHere,
    handleSelectGameCurrency: usePlayGamesModal(EPlayGamesModalNames.gameCurrencySelector),
  };
}
