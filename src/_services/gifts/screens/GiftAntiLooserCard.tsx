import { ERequestStatus } from '@/core/redux/requestStatus';
import { go, history } from '@/core/routing/history';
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

/** Tile of a new gift in the modal `GiftAntiLooserPresent`. */
export function GiftAntiLooserCard({ gift, closeModal }: GiftAntiLooserCardProps) {
  const { play, activate } = useGiftMessages();
  const { onActivateUserOffer, onActivateCashBonus, additionAction } = useGiftAntiLooserCard(gift, closeModal);
  const playButton = onActivateUserOffer && (
    <Button size="s" text={play} disabled={isButtonDisabled(gift)} onPress={onActivateUserOffer} />
  );
  const activateButton = onActivateCashBonus && (
    <Button size="s" kind="primary1" text={activate} onPress={onActivateCashBonus} />
  );
  const customActivateButton = playButton ?? activateButton;
  return (
    <GiftSettingsContext value={{ isChildWindow: true, additionalAction: additionAction, customActivateButton }}>
      <Gift gift={gift} />
    </GiftSettingsContext>
  );
}

export function useGiftAntiLooserCard(gift: GiftRecord, closeModal: () => void) {
  const { id: giftId, type, antiloser_present, is_activated } = gift;
  const { accept } = useGiftRequests();
  const { onActivate } = useActivateGift(gift);
  const showAttention = usePromoModal(EPromoModalNames.giftAttention);
  const playNow = useOnPlayNow(gift, { isNew: true });

  const acceptAndPlay = () => {
    const { pathname: start } = history.location;
    // Accepting the gift can unmount the card, but the callback still runs.
    return accept(gift, (outcome) => {
      closeModal();
      const { pathname } = history.location;
      // The server's event about the activated gift may already have opened the promotions page.
      const hasPlayerLeft = pathname !== start && !pathname.includes('/account/promo');
      if (hasPlayerLeft) return;
      if (outcome === ERequestStatus.FULFILLED) playNow();
      else go('/account/promo');
    });
  };
  /** Accepts the offer before its game starts. Otherwise the game would use the player's own money. */
  const playOffer = () => {
    // A gift given after a loss has to be accepted even if it is activated.
    if (antiloser_present) return acceptAndPlay();
    if (is_activated) return playNow();
    // `true` opens it on top of this modal.
    return needsDeposit(gift) ? showAttention({ giftId }, true) : acceptAndPlay();
  };
  const isOffer = type === 'user_offer';
  return {
    onActivateUserOffer: isOffer ? playOffer : undefined,
    onActivateCashBonus: isCashBonus(gift) ? onActivate : undefined,
    // Runs before a tile opens something. Offers don't need it: `acceptAndPlay` closes the modal.
    additionAction: isOffer ? undefined : closeModal,
  };
}
