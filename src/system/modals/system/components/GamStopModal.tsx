import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalHeader } from '@/ui/modal';
import type { ModalProps } from '../../types';
import { useGamStopModalMessages } from '../messages';
import { useSystemModalClose } from '../modals';
import { Paragraph, SupportAddress } from './Paragraph';

/** For players who have excluded themselves from gambling. */
export function GamStopModal({ id }: ModalProps) {
  const messages = useGamStopModalMessages();
  const close = useSystemModalClose(id);
  return (
    <Modal onClose={close}>
      <ModalHeader>{messages.hello}</ModalHeader>
      <ModalContent>
        <Paragraph>{messages.afraid}</Paragraph>
        <Paragraph>
          {messages.suggest} <SupportAddress /> {messages.forFurther}
        </Paragraph>
      </ModalContent>
      <ModalFooter>
        <Button kind="link" text={messages.Cancel} onPress={close} />
      </ModalFooter>
    </Modal>
  );
}
