/*
 * Asks the player in a modal to complete the profile, and opens the profile page when the button
 * is pressed. The modal system passes the `id`, which is needed to close this very modal.
 */
import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useProfileModalClose } from '../../../modals';

/** Sends the player to the profile, which must be complete before documents can be uploaded. */
export function NotFullFilledAccountInfo({ id }: ModalProps) {
  const { t } = useTranslation();
  const close = useProfileModalClose(id);
  // Navigation and closing belong together: without `close`, the modal would stay open over the
  // profile page. The modal gets no `onClose` here, so the button is the only way out that this
  // component provides.
  const openProfile = () => {
    go('/account/profile/info?showEditable=1');
    close();
  };
  return (
    <Modal>
      <ModalHeader>
        <Typography role="heading" size="xl" kind="brand-color-2-500" align="center">
          {t('Dear player!')}
        </Typography>
      </ModalHeader>
      <ModalContent>
        <Typography align="center">
          {t(
            'Please fill in all the information on your profile page before you proceed with uploading your documents.',
          )}
        </Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={t('Ok')} onPress={openProfile} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}
