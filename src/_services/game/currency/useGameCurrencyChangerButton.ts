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

/** Bets and trades are made in a currency of the player's choice, where there is more than one to choose. */
export function useGameCurrencyChangerButton(showForce = false) {
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const isMultiCurrency = useSelector(getIsMultiCurrencyEnabledSelector);
  const currencies = useSelector(getCurrencySettingsSelector) ?? {};
  const sport = useSelector(getInitDataSportServiceSelector);
  const finance = useSelector(getInitDataFinanceServiceSelector);

  const isChoice = Object.values(currencies).filter((currency) => currency?.in_game).length > 1;
  const path = getLocationWithoutLang(pathname, true);
  const isPlace = showForce || path === sport?.url || path === finance?.url;
  return {
    showSportCurrencyChanger: Boolean(isMultiCurrency) && isChoice && isPlace,
    handleSelectGameCurrency: usePlayGamesModal(EPlayGamesModalNames.gameCurrencySelector),
  };
}
