/*
 * Tells the player that active free spins stand in the way of a withdrawal, and offers to play
 * them or ask for help. The outer component owns the modal and its buttons, while the body shows
 * the explanation and the optional list of games. The function that closes the modal is handed
 * down to the body, so that a game chosen from the list can close it.
 */
import { useDispatch } from 'react-redux';
import { MultipleGamesList } from '@/_services/games/cards/MultipleGamesList';
import { setSupportChatPopupStateAction } from '@/_services/support/actions';
import { useTranslation } from '@/core/language/useTranslation';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { type DeclinedPayout, useCashierModalClose } from '../../modals';

/** Explains that free spins have to be played before a payout. Lists their games if the server sends `success`. */
export function CashierPayoutDeclinedDueToActiveFreespins({ id, settings }: ModalProps<DeclinedPayout>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const close = useCashierModalClose(id);
  // Opens the support chat, then closes this modal.
  const askForHelp = () => {
    dispatch(setSupportChatPopupStateAction('show'));
    close();
  };
  return (
    <Modal onClose={close}>
      <ModalContent withHeader={false}>
        <DeclinedPayoutFSModalBody {...settings} closeModal={close} />
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button size="s" text={t('Cancel')} onPress={close} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button size="s" text={t('Help')} onPress={askForHelp} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

/**
 * Adds the close function to the payout's own fields, which lets the modal spread its settings
 * into the body.
 */
type ModalBodyProps = DeclinedPayout & { closeModal: () => void };

/**
 * The explanation is shown in either case, and `success` decides only about the list of games.
 */
export function DeclinedPayoutFSModalBody({ games, success: showsGames, closeModal }: ModalBodyProps) {
  const { t } = useTranslation();
  return (
    <>
      <Typography align="center">
        {t(
          'When the withdrawal request is being created a player must have no active bonus rounds (freespins). In order to complete the money withdrawal you need to play all the active bonus rounds or cancel them.',
        )}
      </Typography>
      {showsGames && <MultipleGamesList games={games} onPlayAction={closeModal} />}
    </>
  );
}
