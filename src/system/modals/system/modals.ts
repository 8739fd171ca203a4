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

const survivesCurrencyChange = { survivesCurrencyChange: true };

export const ESystemModalNames = {
  confirmLicenseModal: modalName<{ mode: EPrivacyAndTerms }>('confirmLicenseModal', survivesCurrencyChange),
  userFrozenModal: modalName('userFrozenModal', survivesCurrencyChange),
  gamStopModal: modalName('gamstopModal', survivesCurrencyChange),
  geoPositionInit: modalName('geoPositionInit', survivesCurrencyChange),
  geoPositionDenied: modalName('geoPositionDenied', survivesCurrencyChange),
  geoPositionGPSDenied: modalName('geoPositionGPSDenied', survivesCurrencyChange),
  geoPositionNotIn: modalName('geoPositionNotIn', survivesCurrencyChange),
  showConfirmUserModal: modalName<{ email?: string }>('showConfirmUserModal', survivesCurrencyChange),
  regulationMismatchOntarioModal: modalName('regulationMismatchOntarioModal', survivesCurrencyChange),
  demoSettings: modalName('demoSettings', survivesCurrencyChange),
  demoColors: modalName('demoColors'),
  downloadPWAModal: modalName('downloadPWAModal'),
  downloadAndroidAppModal: modalName('downloadAndroidAppModal'),
  updateAvailableModal: modalName<{ update: ScriptUpdate }>('updateAvailableModal', survivesCurrencyChange),
  /** Despite its name, shown if the territory is prohibited. */
  territoryNotProhibitedModal: modalName<{ isLogin: boolean }>('territoryNotProhibitedModal', survivesCurrencyChange),
  userCustomModal: modalName<{ data: PopupRecord }>('userCustomModal', survivesCurrencyChange),
};

export const useSystemModal = creatorShowModalHook();
export const useSystemModalClose = creatorHideModalHook();
export const sagaSystemModal = creatorSagaModal();
export const sagaSystemModalClose = creatorSagaModalClose();
