import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { loadPart } from '@/core/lazyPart';
import { logFailure } from '@/core/log';
import { useIfMounted } from '@/core/saga/useIfMounted';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useAuthModalClose } from '../../modals';
import { postBiometricsRegister } from '../actions';
import { biometricSetupFailedNotice } from '../biometricNotice';
import { skipBiometrics } from '../keyChainManager';
import { useBiometricPromptMessages } from '../messages';
import type { BiometricKeyPair } from '../types';

export function BiometricRegistrationPromptModal({ id }: ModalProps) {
  const { title, text, improve, skip } = useBiometricPromptMessages();
  const { handleBiometricRegistration, closeModal, isBusy } = useBiometricRegisterPromptModal(id);
  return (
    <Modal modalStyles={stylesBase.modal}>
      <ModalHeader onClose={closeModal}>{title}</ModalHeader>
      <ModalContent styleContentWrap={stylesBase.content}>
        <Typography align="center">{text}</Typography>
        <Button text={improve} disabled={isBusy} onPress={handleBiometricRegistration} />
        <Button kind="link" text={skip} onPress={closeModal} />
      </ModalContent>
    </Modal>
  );
}

function useBiometricRegisterPromptModal(id: string) {
  const dispatch = useDispatch();
  const hide = useAuthModalClose(id);
  const [isBusy, setBusy] = useState(false);
  /** Also stores that the modal shouldn't open again: the player has declined, or the setup has failed. */
  const closeModal = () => {
    void skipBiometrics();
    hide();
  };
  // `ifMounted` callbacks do nothing after unmounting: another player may have signed in while the keys were created.
  const ifMounted = useIfMounted();
  const registerKeyPair = ifMounted((keyPair: BiometricKeyPair) => dispatch(postBiometricsRegister(keyPair)));
  const handleFailure = ifMounted(() => {
    closeModal();
    dispatch(biometricSetupFailedNotice);
  });

  return {
    isBusy,
    handleBiometricRegistration: async () => {
      // The modal stays busy until the saga of `postBiometricsRegister` closes it.
      setBusy(true);
      try {
        const { createKeyPair } = await loadPart(() => import('@/platform/rsaKeys'));
        registerKeyPair(await createKeyPair());
      } catch (error) {
        logFailure(error);
        handleFailure();
      }
    },
    closeModal,
  };
}

const stylesBase = StyleSheet.create({ modal: { maxHeight: 280 }, content: { gap: 16 } });
