import type { ScriptUpdate } from '@/platform/scriptUpdate';
import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';

/** The documents that the terms modal can ask to accept; also the names of their content pages. */
export enum EPrivacyAndTerms {
  privacyPolicy = 'privacypolicy',
  termsAndConditions = 'termsandconditions',
}

/** A message that the operator writes to the player. */
export interface PopupRecord {
  title?: string;
  text?: string;
  image_id?: string;
  button?: { text?: string; url?: string };
  is_external_link?: boolean;
}

export const ESystemModalNames = {
  confirmLicenseModal: modalName<{ mode: EPrivacyAndTerms }>('confirmLicenseModal'),
  userFrozenModal: modalName('userFrozenModal'),
  gamStopModal: modalName('gamstopModal'),
  geoPositionInit: modalName('geoPositionInit'),
  geoPositionDenied: modalName('geoPositionDenied'),
  geoPositionGPSDenied: modalName('geoPositionGPSDenied'),
  geoPositionNotIn: modalName('geoPositionNotIn'),
  showConfirmUserModal: modalName<{ email?: string }>('showConfirmUserModal'),
  regulationMismatchOntarioModal: modalName('regulationMismatchOntarioModal'),
  downloadPWAModal: 'downloadPWAModal',
  demoSettings: modalName('demoSettings'),
  demoColors: 'demoColors',
  updateAvailableModal: modalName<{ update: ScriptUpdate }>('updateAvailableModal'),
  territoryNotProhibitedModal: modalName<{ isLogin: boolean }>('territoryNotProhibitedModal'),
  userCustomModal: modalName<{ data: PopupRecord }>('userCustomModal'),
  downloadAndroidAppModal: 'downloadAndroidAppModal',
};

export const useSystemModal = creatorShowModalHook();
export const useSystemModalClose = creatorHideModalHook();
export const sagaSystemModal = creatorSagaModal();
export const sagaSystemModalClose = creatorSagaModalClose();
