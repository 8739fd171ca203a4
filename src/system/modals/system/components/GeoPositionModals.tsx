import type { ReactNode } from 'react';
import { useTranslation } from '@/core/language/useTranslation';
import { SettingsButton } from '@/system/SettingsButton';
import { Modal, ModalContent, ModalHeader } from '@/ui/modal';
import type { ModalProps } from '../../types';
import { useSystemModalClose } from '../modals';
import { Paragraph } from './Paragraph';

/** Asks for the location permission. The player can't close this modal: it closes after the location check. */
export function GeoPositionInitModal() {
  const { t } = useTranslation();
  return (
    <Modal>
      <ModalContent withHeader={false}>
        <Paragraph>
          {t('Please allow geolocation so that we can serve you better. It is also a regulatory requirement.')}
        </Paragraph>
      </ModalContent>
    </Modal>
  );
}

export function GeoPositionDeniedModal({ id }: ModalProps) {
  const { t } = useTranslation();
  return (
    <TextModal
      id={id}
      text={t('Please allow geolocation so that we can serve you better. It is also a regulatory requirement.')}
    >
      <SettingsButton />
    </TextModal>
  );
}

export function GeoPositionGPSDeniedModal({ id }: ModalProps) {
  const { t } = useTranslation();
  return <TextModal id={id} text={t('GPS tracking is turned off, allow it in your browser settings')} />;
}

export function GeoPositionNotInModal({ id }: ModalProps) {
  const { t } = useTranslation();
  return (
    <TextModal
      id={id}
      text={t(
        'We have noticed that you’re not in Ontario. At the moment we only provide services to customers located in Ontario.',
      )}
    />
  );
}

function TextModal({ id, text, children }: { id: string; text: string; children?: ReactNode }) {
  const close = useSystemModalClose(id);
  return (
    <Modal onClose={close}>
      <ModalHeader onClose={close} />
      <ModalContent>
        <Paragraph>{text}</Paragraph>
        {children}
      </ModalContent>
    </Modal>
  );
}
