import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
} from '@/system/modals/creators';

export enum EAuthModalNames {
  confirmEmailByCodeModal = 'confirmEmailByCodeModal',
  confirmOntarioTermsModal = 'confirmOntarioTermsModal',
  socialNetworksModal = 'socialNetworksModal',
  socialNetworksErrorModal = 'socialNetworksErrorModal',
  twoFACheckModal = 'twoFACheckModal',
  biometricRegistrationPromptModal = 'biometricRegistrationPromptModal',
  signMessageByCryptoWalletModal = 'signMessageByCryptoWalletModal',
}

export const useAuthModal = creatorShowModalHook();
export const useAuthModalClose = creatorHideModalHook();
export const sagaAuthModal = creatorSagaModal();
export const sagaAuthModalClose = creatorSagaModalClose();
