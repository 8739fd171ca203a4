import { useDispatch } from 'react-redux';
import { useTranslation } from '@/core/i18n/useTranslation';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter } from '@/ui/modal';
import { ScreenPlaceholder } from '@/ui/placeholder';
import { hideModal } from './actions';

/** What stands for a window whose feature is still to come. */
export function ModalPlaceholder({ id, title }: { id: string; title: string }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const close = () => {
    dispatch(hideModal(id));
  };
  return (
    <Modal onClose={close}>
      <ModalContent withHeader={false}>
        <ScreenPlaceholder title={title} />
      </ModalContent>
      <ModalFooter>
        <Button text={t('Close')} onPress={close} />
      </ModalFooter>
    </Modal>
  );
}
