import { useContext } from 'react';
import { useDispatch } from 'react-redux';
import { playGame } from '@/_services/games/play';
import { EPromoModalNames, usePromoModal } from '../modals';
import type { Gift } from '../types';
import { GiftSettingsContext } from './GiftSettingsContext';

/** Returns a function that starts the gift's game, or opens a modal with its games if there are several. */
export function useOnPlayNow(gift: Gift, { isNew = false } = {}) {
  const { isChildWindow, additionalAction } = useContext(GiftSettingsContext);
  const dispatch = useDispatch();
  const chooseGame = usePromoModal(EPromoModalNames.giftSelectGame);

  return () => {
    const { id: giftId, games, game_currency } = gift;
    const [game, ...others] = games;
    if (!game) return;
    additionalAction?.();
    if (!others.length) {
      const { gid, operator, is_iframe_allowed } = game;
      dispatch(playGame({ gid, operator, is_iframe_allowed, game_currency }));
    } else {
      const opensInFront = isChildWindow || isNew;
      // A new gift is handed over whole, since it can leave the list of gifts once it is accepted.
      chooseGame({ giftId, acceptedGift: isNew ? gift : undefined }, opensInFront);
    }
  };
}
