/*
 * Shows the conditions of a gift's freebet line by line in a modal and lets the player act on the
 * gift from there. The main button has one handler, from `useFreebetCondition`, which picks among
 * three actions by the gift's state when pressed. The cancel button and the modal's own close
 * share another handler that leaves the gift as it is.
 */
import { useDispatch } from 'react-redux';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { removeAllModal } from '@/system/modals/actions';
import type { RecordModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useGiftRequests, useGoToCashier, useOnPlayNow } from '../activation';
import { useGiftMessages } from '../messages';
import { type GiftModalSettings, usePromoModalClose } from '../modals';
import { needsDeposit } from '../slots';
import type { Gift } from '../types';

export function GiftFreebetConditions({ id, record: gift }: RecordModalProps<GiftModalSettings, Gift>) {
  const { freebetConditions, cancel, play, activate } = useGiftMessages();
  const close = usePromoModalClose(id);
  // The button's label and this handler both test `gift.is_activated`, so keep them in step:
  // "play" must not activate, and "activate" must not start a game.
  const activateOrPlay = useFreebetCondition(gift);
  const { description, align } = gift.freebet;

  // The description is split at `\r\n` before its entities are decoded, so decoding can't add
  // rows. "A\r\n\r\nB" gives three paragraphs, the middle one empty.
  return (
    <Modal onClose={close}>
      <ModalHeader>
        <Typography role="heading" size="xl" align="center" kind="brand-color-2-500">
          {freebetConditions}
        </Typography>
      </ModalHeader>
      <ModalContent>
        {description.split('\r\n').map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two lines may say the same
          <Typography key={index} align={align}>
            {unescapeHtml(line)}
          </Typography>
        ))}
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" text={cancel} onPress={close} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button text={gift.is_activated ? play : activate} onPress={activateOrPlay} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

/** Returns the handler of the modal's button: it starts the gift's game, opens the cashier or activates the gift. */
export function useFreebetCondition(gift: Gift) {
  const dispatch = useDispatch();
  const goToCashier = useGoToCashier();
  const { accept, addToDepositCart } = useGiftRequests();
  const playNow = useOnPlayNow(gift);
  return () => {
    // `goToCashier` closes the modals, too, once the gift is in the deposit cart.
    if (!gift.is_activated && needsDeposit(gift)) return addToDepositCart(gift, goToCashier);
    // Reached by gifts that are activated or need no deposit. The modals go first, which is why
    // `accept` gets no callback for closing them here.
    dispatch(removeAllModal());
    if (gift.is_activated) playNow();
    else accept(gift);
  };
}
