import { useContext } from 'react';
import { EPromotionsModalNames, usePromotionsModal } from '@/_services/promotions/modals';
import { GiftSettingsContext } from '../activation';
import { EPromoModalNames as names, usePromoModal } from '../modals';
import type { Gift } from '../types';

/** Opens what there is to know about a gift; nothing, where the tile says it all. */
export function useOnClickInformation(gift: Gift): (() => void) | undefined {
  const { isChildWindow } = useContext(GiftSettingsContext);
  const showDetails = usePromoModal(names.giftDetails);
  const showConditions = usePromoModal(names.giftFreebetConditions);
  const showTournaments = usePromoModal(names.giftDialogSelectTournament);
  const showCashback = usePromoModal(names.giftExtraCashBackDetails);
  const showQuest = usePromotionsModal(EPromotionsModalNames.sportQuestModal);

  const named = { giftId: gift.id };
  switch (gift.type) {
    case 'cash_bonus':
    case 'raw_cashbonus':
      return () => showDetails(named, isChildWindow);
    case 'user_offer':
      return gift.freebet.description ? () => showConditions(named, isChildWindow) : undefined;
    case 'tournament_booster':
      return () => showTournaments({ ...named, showActivate: !gift.is_activated }, isChildWindow);
    case 'extra_cashback':
      return () => showCashback(named);
    case 'sport_quest':
      return () => showQuest({ description: gift.long_description.description.description });
  }
}
