import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { EPlayGamesModalNames, usePlayGamesModal, usePlayGamesModalClose } from '@/_services/game/modals';
import { useUserField } from '@/_services/user/hooks';
import { getCurrencySettingsSelector, getIsMultiCurrencyEnabledSelector } from '@/core/init-data/selectors';
import { useEffectOn } from '@/core/useEffectOn';
import { useIsAtPath } from './useIsAtPath';

/** Asks for the game currency before the first game, if there are several. For visitors `isChosen` is undefined. */
export function useShowSelectGameCurrency() {
  const show = usePlayGamesModal(EPlayGamesModalNames.gameCurrencyNotChosenModal);
  const hide = usePlayGamesModalClose(EPlayGamesModalNames.gameCurrencyNotChosenModal);
  const isMultiCurrency = useSelector(getIsMultiCurrencyEnabledSelector);
  const currencies = Object.values(useSelector(getCurrencySettingsSelector) ?? {});
  const isChosen = useUserField('game_currency_chosen');
  const isInGame = useIsAtPath(['/game/', '/game-iframe/']);

  const hasSeveral = currencies.filter((currency) => currency.in_game).length > 1;
  const needsChoice = isMultiCurrency && hasSeveral && isChosen !== undefined && !isChosen && isInGame;
  // Runs after every render: a modal that was closed without a choice opens again.
  useEffect(() => {
    if (needsChoice) show();
  });
  // An open modal closes itself when the page changes. But another check may redirect the player just before it opens.
  useEffectOn(() => {
    if (!isInGame) hide();
  }, isInGame);
}
