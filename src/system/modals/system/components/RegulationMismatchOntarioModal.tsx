import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalHeader } from '@/ui/modal';
import type { ModalProps } from '../../types';
import { useRegulationMismatchOntarioModalMessages } from '../messages';
import { useSystemModalClose } from '../modals';
import { Paragraph } from './Paragraph';

export function RegulationMismatchOntarioModal({ id }: ModalProps) {
  const messages = useRegulationMismatchOntarioModalMessages();
  const close = useSystemModalClose(id);
  return (
    <Modal size="s" onClose={close}>
      <ModalHeader>{`${messages.hiThere},`}</ModalHeader>
      <ModalContent styleContentWrap={{ paddingTop: 30, paddingBottom: 10 }}>
        <Paragraph>{messages.weNoticed}</Paragraph>
      </ModalContent>
      <ModalFooter>
        <Button text={messages.ok} onPress={close} />
      </ModalFooter>
    </Modal>
  );
}
