/*
 * Offers a reminder with a button for another e-mail. Unlike `ConfirmEmailByCodeModal`, it has no
 * code input and takes the address from the modal's settings instead of the store; without an
 * address, only the cancel button is left.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { getUserEmailResend } from '@/_services/user/emailConfirmation';
import { Paragraph } from '@/system/modals/system/components/Paragraph';
import { useShowConfirmEmailModalMessages } from '@/system/modals/system/messages';
import { useSystemModalClose } from '@/system/modals/system/modals';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalHeader } from '@/ui/modal';

/** Reminds players to confirm their address by the link in an e-mail, which can be sent again. */
export function ShowConfirmEmailModal({ id, settings: { email } }: ModalProps<{ email?: string }>) {
  const dispatch = useDispatch();
  const messages = useShowConfirmEmailModalMessages();
  const close = useSystemModalClose(id);
  // Closes before dispatching, so the modal doesn't wait for the request. The outcome reaches the
  // player through the notices of `userResendConfirmationEmail` and its error handler, and a
  // failed request doesn't bring the modal back.
  const resend = (email: string) => {
    close();
    dispatch(getUserEmailResend(email));
  };

  return (
    <Modal onClose={close}>
      <ModalHeader>{messages.dearPlayer}</ModalHeader>
      <ModalContent styleContentWrap={stylesBase.content}>
        <Paragraph>{messages.weHaveSent}</Paragraph>
        <Paragraph>{messages.pleaseCheck}</Paragraph>
      </ModalContent>
      <ModalFooter style={stylesBase.footer}>
        <Button kind="link" text={messages.cancel} onPress={close} />
        {email && <Button once kind="secondary1" size="s" text={messages.resend} onPress={() => resend(email)} />}
      </ModalFooter>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({
  content: { paddingTop: 30, paddingBottom: 10 },
  footer: { alignItems: 'center' },
});
