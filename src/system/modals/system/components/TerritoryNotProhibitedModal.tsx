import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalHeader } from '@/ui/modal';
import type { ModalProps } from '../../types';
import { useTerritoryNotProhibitedTranslationMessages } from '../messages';
import { useSystemModalClose } from '../modals';
import { Paragraph } from './Paragraph';

/** Despite its name, tells visitors that their country is prohibited: they can't sign in or register there. */
export function TerritoryNotProhibitedModal({ id, settings }: ModalProps<{ isLogin: boolean }>) {
  const messages = useTerritoryNotProhibitedTranslationMessages();
  const hideModal = useSystemModalClose(id);
  // Leaves the page first, because the page would open the modal again.
  const close = () => {
    go('/', { replace: true });
    hideModal();
  };

  return (
    <Modal size="s" onClose={close}>
      <ModalHeader>{messages.title}</ModalHeader>
      <ModalContent styleContentWrap={{ paddingTop: 40, paddingBottom: 20 }}>
        <Paragraph>{settings.isLogin ? messages.signIn : messages.signUp}</Paragraph>
      </ModalContent>
      <ModalFooter>
        <Button kind="link" text={messages.ok} onPress={close} />
      </ModalFooter>
    </Modal>
  );
}
