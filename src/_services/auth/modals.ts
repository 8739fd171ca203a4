import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';

/** Message that the player signs with a crypto wallet to sign in. */
export interface WalletMessageSettings {
  message: string;
  /** Identifies the message when its signature is sent to the server. */
  token?: string;
  address: string;
  wallet: string;
}

export interface TwoFACheckSettings {
  /** Sends the sign-in again with the code. */
  onSendTwoFA: (code: string) => void;
  onClose?: () => void;
}

export const EAuthModalNames = {
  confirmEmailByCodeModal: modalName('confirmEmailByCodeModal', { survivesCurrencyChange: true }),
  confirmOntarioTermsModal: modalName('confirmOntarioTermsModal', { survivesCurrencyChange: true }),
  socialNetworksModal: modalName('socialNetworksModal'),
  socialNetworksErrorModal: modalName('socialNetworksErrorModal'),
  twoFACheckModal: modalName<TwoFACheckSettings>('twoFACheckModal', { survivesCurrencyChange: true }),
  biometricRegistrationPromptModal: modalName('biometricRegistrationPromptModal', { survivesCurrencyChange: true }),
  signMessageByCryptoWalletModal: modalName<WalletMessageSettings>('signMessageByCryptoWalletModal'),
  signOutModal: modalName('signOutModal'),
};

export const useAuthModal = creatorShowModalHook();
export const useAuthModalClose = creatorHideModalHook();
export const sagaAuthModal = creatorSagaModal();
export const sagaAuthModalClose = creatorSagaModalClose();
