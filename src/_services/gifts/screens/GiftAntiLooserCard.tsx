import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { useIfMounted } from '@/core/saga/useIfMounted';
import { Button } from '@/ui/button';
import { GiftSettingsContext, isButtonDisabled, useActivateGift, useGiftRequests, useOnPlayNow } from '../activation';
import { Gift } from '../cards';
import { useGiftMessages } from '../messages';
import { EPromoModalNames, usePromoModal } from '../modals';
import { isCashBonus, needsDeposit } from '../slots';
import type { Gift as GiftRecord } from '../types';

interface GiftAntiLooserCardProps {
  gift: GiftRecord;
  closeModal: () => void;
}

/** The tile of a gift that the player has just been given, in a window of its own. */
export function GiftAntiLooserCard({ gift, closeModal }: GiftAntiLooserCardProps) {
  const { play, activate } = useGiftMessages();
  const { onActivateUserOffer, onActivateCashBonus, additionAction } = useGiftAntiLooserCard(gift, closeModal);
  const customActivateButton =
    (onActivateUserOffer && (
      <Button size="s" text={play} disabled={isButtonDisabled(gift)} onPress={onActivateUserOffer} />
    )) ||
    (onActivateCashBonus && <Button size="s" kind="primary1" text={activate} onPress={onActivateCashBonus} />);
  return (
    <GiftSettingsContext value={{ isChildWindow: true, additionalAction: additionAction, customActivateButton }}>
      <Gift gift={gift} />
    </GiftSettingsContext>
  );
}

/** These handlers obey the settings around the card, not those that it gives to its tile. */
export function useGiftAntiLooserCard(gift: GiftRecord, closeModal: () => void) {
  const { id: giftId, type, antiloser_present, is_activated } = gift;
  const { accept } = useGiftRequests();
  const ifMounted = useIfMounted();
  const { onActivate } = useActivateGift(gift, false);
  const showAttention = usePromoModal(EPromoModalNames.giftAttention);
  const playNow = useOnPlayNow(gift, true);

  const goOn = ifMounted((outcome: ERequestStatus) => {
    closeModal();
    if (outcome === ERequestStatus.FULFILLED) playNow();
    else go('/account/promo');
  });
  /** Before the offer is accepted its games would take the player's own money. */
  const playOffer = () => {
    if (antiloser_present) return accept(gift, goOn);
    if (is_activated) return playNow();
    return needsDeposit(gift) ? showAttention({ giftId }, true) : accept(gift, goOn);
  };
  const isOffer = type === 'user_offer';
  return {
    onActivateUserOffer: isOffer ? playOffer : undefined,
    onActivateCashBonus: isCashBonus(gift) ? onActivate : undefined,
    additionAction: isOffer ? undefined : closeModal,
  };
}
