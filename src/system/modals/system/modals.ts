import type { ScriptUpdate } from '@/platform/scriptUpdate';
import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '../creators';

/** Documents that the player may have to accept. The values are the names of their content pages. */
export enum EPrivacyAndTerms {
  privacyPolicy = 'privacypolicy',
  termsAndConditions = 'termsandconditions',
}

/** A message from the operator to the player. */
export interface PopupRecord {
  title?: string;
  text?: string;
  image_id?: string;
  button?: { text?: string; url?: string };
  is_external_link?: boolean;
}

const inAnyCurrency = { inAnyCurrency: true };

export const ESystemModalNames = {
  confirmLicenseModal: modalName<{ mode: EPrivacyAndTerms }>('confirmLicenseModal', inAnyCurrency),
  userFrozenModal: modalName('userFrozenModal', inAnyCurrency),
  gamStopModal: modalName('gamstopModal', inAnyCurrency),
  geoPositionInit: modalName('geoPositionInit', inAnyCurrency),
  geoPositionDenied: modalName('geoPositionDenied', inAnyCurrency),
  geoPositionGPSDenied: modalName('geoPositionGPSDenied', inAnyCurrency),
  geoPositionNotIn: modalName('geoPositionNotIn', inAnyCurrency),
  showConfirmUserModal: modalName<{ email?: string }>('showConfirmUserModal', inAnyCurrency),
  regulationMismatchOntarioModal: modalName('regulationMismatchOntarioModal', inAnyCurrency),
  demoSettings: modalName('demoSettings', inAnyCurrency),
  demoColors: modalName('demoColors'),
  downloadPWAModal: modalName('downloadPWAModal'),
  downloadAndroidAppModal: modalName('downloadAndroidAppModal'),
  updateAvailableModal: modalName<{ update: ScriptUpdate }>('updateAvailableModal', inAnyCurrency),
  territoryNotProhibitedModal: modalName<{ isLogin: boolean }>('territoryNotProhibitedModal', inAnyCurrency),
  userCustomModal: modalName<{ data: PopupRecord }>('userCustomModal', inAnyCurrency),
};

export const useSystemModal = creatorShowModalHook();
export const useSystemModalClose = creatorHideModalHook();
export const sagaSystemModal = creatorSagaModal();
export const sagaSystemModalClose = creatorSagaModalClose();
