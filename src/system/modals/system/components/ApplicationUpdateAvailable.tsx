import { useState } from 'react';
import { useTranslation } from '@/core/language/useTranslation';
import { useIsMounted } from '@/core/saga/useIfMounted';
import type { ScriptUpdate } from '@/platform/scriptUpdate';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalHeader } from '@/ui/modal';
import type { ModalProps } from '../../types';
import { useSystemModalClose } from '../modals';
import { Paragraph } from './Paragraph';

const inMegabytes = (bytes: number) => `${(bytes / 1024 / 1024).toFixed(2)} MB`;

/** Offers and installs an update of the app's scripts. */
export function ApplicationUpdateAvailable({ id, settings }: ModalProps<{ update: ScriptUpdate }>) {
  const { t } = useTranslation();
  const close = useSystemModalClose(id);
  const isMounted = useIsMounted();
  const [received, setReceived] = useState(0);
  const [isLoading, setLoading] = useState(false);
  const [error, setError] = useState<Error>();
  const { description, packageSize, download } = settings.update;

  const installUpdate = async () => {
    // The error of an earlier attempt stays until the app restarts: if the next one fails as well, the text doesn't jump.
    setLoading(true);
    try {
      const { install } = await download(setReceived);
      // Installing restarts the app. If the modal was closed, the phone uses the update at the next start.
      if (isMounted()) await install();
    } catch (failure) {
      setError(failure instanceof Error ? failure : new Error(String(failure)));
      setLoading(false);
    }
  };

  const isDownloading = received > 0 && !error;
  const progress = packageSize
    ? `${inMegabytes(received)} / ${inMegabytes(packageSize)} (${((received / packageSize) * 100).toFixed(2)} %)`
    : inMegabytes(received);

  return (
    <Modal onClose={close}>
      <ModalHeader>{t('Application update available')}</ModalHeader>
      <ModalContent>
        {error ? (
          <>
            <Paragraph>{t('Install error:')}</Paragraph>
            <Paragraph>{error.message}</Paragraph>
            <Paragraph>{t('Please, try install later')}</Paragraph>
          </>
        ) : isDownloading ? (
          <Paragraph>{`${t('Downloading')}: ${progress}`}</Paragraph>
        ) : (
          <>
            <Paragraph>{t('New version of application available.')}</Paragraph>
            <Paragraph>{description}</Paragraph>
          </>
        )}
      </ModalContent>
      {!isDownloading && (
        <ModalFooter>
          <Button kind="link" text={received === 0 ? t('Ignore') : t('Close')} onPress={close} />
          {received === 0 && <Button text={t('Update')} disabled={isLoading} onPress={installUpdate} />}
        </ModalFooter>
      )}
    </Modal>
  );
}
