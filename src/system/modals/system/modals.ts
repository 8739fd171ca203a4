import type { ScriptUpdate } from '@/platform/scriptUpdate';
import type { NoSettings } from '@/system/settings';
import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '../creators';

/** The values are the names of content pages. */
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

/** None of these modals shows amounts, so a change of currency leaves them open. */
const name = <Settings = NoSettings>(id: string) => modalName<Settings>(id, { survivesCurrencyChange: true });

export const ESystemModalNames = {
  confirmLicenseModal: name<{ mode: EPrivacyAndTerms }>('confirmLicenseModal'),
  userFrozenModal: name('userFrozenModal'),
  gamStopModal: name('gamstopModal'),
  geoPositionInit: name('geoPositionInit'),
  geoPositionDenied: name('geoPositionDenied'),
  geoPositionGPSDenied: name('geoPositionGPSDenied'),
  geoPositionNotIn: name('geoPositionNotIn'),
  showConfirmUserModal: name<{ email?: string }>('showConfirmUserModal'),
  regulationMismatchOntarioModal: name('regulationMismatchOntarioModal'),
  demoSettings: name('demoSettings'),
  demoColors: name('demoColors'),
  downloadPWAModal: name('downloadPWAModal'),
  downloadAndroidAppModal: name('downloadAndroidAppModal'),
  updateAvailableModal: name<{ update: ScriptUpdate }>('updateAvailableModal'),
  /** Despite its name, shown if the territory is prohibited. */
  territoryNotProhibitedModal: name<{ isLogin: boolean }>('territoryNotProhibitedModal'),
  userCustomModal: name<{ data: PopupRecord }>('userCustomModal'),
};

export const useSystemModal = creatorShowModalHook();
export const useSystemModalClose = creatorHideModalHook();
export const sagaSystemModal = creatorSagaModal();
export const sagaSystemModalClose = creatorSagaModalClose();
