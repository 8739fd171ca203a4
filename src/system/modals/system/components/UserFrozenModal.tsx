import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalHeader } from '@/ui/modal';
import type { ModalProps } from '../../types';
import { useUserFrozenModalMessages } from '../messages';
import { useSystemModalClose } from '../modals';
import { Paragraph, SupportAddress } from './Paragraph';

/**
 * Tells players that their account is frozen. Closing the modal opens the page where they can upload missing documents.
 */
export function UserFrozenModal({ id }: ModalProps) {
  const messages = useUserFrozenModalMessages();
  const hideModal = useSystemModalClose(id);
  const close = () => {
    hideModal();
    go('/account/profile/verification');
  };

  return (
    <Modal onClose={close}>
      <ModalHeader>{messages.helloAdventure}</ModalHeader>
      <ModalContent>
        <Paragraph>{messages.afraid}</Paragraph>
        <Paragraph>
          {messages.toGetAccount} <SupportAddress /> {messages.orUse}
        </Paragraph>
      </ModalContent>
      <ModalFooter>
        <Button text={messages.OK} onPress={close} />
      </ModalFooter>
    </Modal>
  );
}
