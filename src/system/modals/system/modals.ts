import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
} from '@/system/modals/creators';

export enum ESystemModalNames {
  confirmLicenseModal = 'confirmLicenseModal',
  userFrozenModal = 'userFrozenModal',
  gamStopModal = 'gamstopModal',
  geoPositionInit = 'geoPositionInit',
  geoPositionDenied = 'geoPositionDenied',
  geoPositionGPSDenied = 'geoPositionGPSDenied',
  geoPositionNotIn = 'geoPositionNotIn',
  showConfirmUserModal = 'showConfirmUserModal',
  regulationMismatchOntarioModal = 'regulationMismatchOntarioModal',
  downloadPWAModal = 'downloadPWAModal',
  demoSettings = 'demoSettings',
  demoColors = 'demoColors',
  updateAvailableModal = 'updateAvailableModal',
  territoryNotProhibitedModal = 'territoryNotProhibitedModal',
  userCustomModal = 'userCustomModal',
  downloadAndroidAppModal = 'downloadAndroidAppModal',
}

/** The documents that the terms modal can ask to accept; also the names of their content pages. */
export enum EPrivacyAndTerms {
  privacyPolicy = 'privacypolicy',
  termsAndConditions = 'termsandconditions',
}

export const useSystemModal = creatorShowModalHook();
export const useSystemModalClose = creatorHideModalHook();
export const sagaSystemModal = creatorSagaModal();
export const sagaSystemModalClose = creatorSagaModalClose();
