import { useContext } from 'react';
import { EPromotionsModalNames, usePromotionsModal } from '@/_services/promotions/modals';
import { GiftSettingsContext } from '../activation';
import { EPromoModalNames as names, usePromoModal } from '../modals';
import type { Gift } from '../types';

/** Returns a function that opens the gift's details. Undefined if the tile already shows everything. */
export function useOnClickInformation(gift: Gift): (() => void) | undefined {
  // Whether the tile is in a modal. The details then open on top of it.
  const { isChildWindow } = useContext(GiftSettingsContext);
  const showDetails = usePromoModal(names.giftDetails);
  const showConditions = usePromoModal(names.giftFreebetConditions);
  const showTournaments = usePromoModal(names.giftDialogSelectTournament);
  const showCashback = usePromoModal(names.giftExtraCashBackDetails);
  const showQuest = usePromotionsModal(EPromotionsModalNames.sportQuestModal);

  const settings = { giftId: gift.id };
  switch (gift.type) {
    case 'cash_bonus':
    case 'raw_cashbonus':
      return () => showDetails(settings, isChildWindow);
    case 'user_offer':
      return gift.freebet.description ? () => showConditions(settings, isChildWindow) : undefined;
    case 'tournament_booster':
      return () => showTournaments({ ...settings, showActivate: !gift.is_activated }, isChildWindow);
    // The details of cashbacks and quests always wait until the tile's modal has closed.
    case 'extra_cashback':
      return () => showCashback(settings);
    case 'sport_quest':
      return () => showQuest({ description: gift.long_description.description.description });
  }
}
