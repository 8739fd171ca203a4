/*
 * Shows the `EmailConfirmation` form in a modal. Dismissing the modal only hides it, while the
 * handler given to the form, which runs on cancel and once the address is confirmed, also removes
 * the URL's query.
 */
import { history } from '@/core/routing/history';
import type { ModalProps } from '@/system/modals/types';
import { Modal, ModalContent } from '@/ui/modal';
import { useAuthModalClose } from '../../modals';
import { EmailConfirmation } from './EmailConfirmation';

export function ConfirmEmailByCodeModal({ id }: ModalProps) {
  const hide = useAuthModalClose(id);
  const closeAndClearQuery = () => {
    hide();
    // The URL's query may have opened this modal, and would open it again.
    if (history.location.search) history.replace({ search: '' });
  };
  return (
    <Modal size="m" onClose={hide}>
      <ModalContent withHeader={false}>
        <EmailConfirmation isModal closeHandler={closeAndClearQuery} />
      </ModalContent>
    </Modal>
  );
}
