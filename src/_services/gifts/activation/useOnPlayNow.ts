import { useContext } from 'react';
import { useDispatch } from 'react-redux';
import { playGame } from '@/_services/games/play';
import { EPromoModalNames, usePromoModal } from '../modals';
import type { Gift } from '../types';
import { GiftSettingsContext } from './GiftSettingsContext';

/**
 * Returns a function that starts the gift's game, or opens a modal with its games if there are several. `onTop` opens
 * that modal on top of the current one.
 */
export function useOnPlayNow({ id: giftId, games, game_currency }: Gift, { onTop = false } = {}) {
  const { isChildWindow, additionalAction } = useContext(GiftSettingsContext);
  const dispatch = useDispatch();
  const chooseGame = usePromoModal(EPromoModalNames.giftSelectGame);

  return () => {
    const [game, ...others] = games;
    if (!game) return;
    additionalAction?.();
    if (!others.length) {
      const { gid, operator, is_iframe_allowed } = game;
      dispatch(playGame({ gid, operator, is_iframe_allowed, game_currency }));
    } else {
      chooseGame({ giftId }, isChildWindow || onTop);
    }
  };
}
