import { useContext } from 'react';
import { useDispatch } from 'react-redux';
import { playGame } from '@/_services/game/actions';
import { EPromoModalNames, usePromoModal } from '../modals';
import type { Gift } from '../types';
import { GiftSettingsContext } from './GiftSettingsContext';

interface PlayNow {
  games?: Gift['games'];
  gameCurrency?: string;
  /** The choice of the game goes in front of the window that is open. */
  isChildWindowArg?: boolean;
}

/** Starts the gift's only game, or lets the player choose one. */
export function useOnPlayNow({ games, gameCurrency, isChildWindowArg = false }: PlayNow) {
  const { isChildWindow, additionalAction } = useContext(GiftSettingsContext);
  const dispatch = useDispatch();
  const chooseGame = usePromoModal(EPromoModalNames.giftSelectGame);

  return () => {
    if (!games) return;
    additionalAction?.();
    const [game, ...others] = games;
    if (game && !others.length) {
      const { gid, operator, is_iframe_allowed } = game;
      dispatch(playGame({ gid, operator, is_iframe_allowed, game_currency: gameCurrency }));
    } else {
      chooseGame({ games, game_currency: gameCurrency }, isChildWindow || isChildWindowArg);
    }
  };
}
