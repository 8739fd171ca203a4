import { ShowConfirmEmailModal } from '@/_services/auth/email-confirmation/screens/ShowConfirmEmailModal';
import { ConfirmLicenseModal } from '@/_services/user/screens/ConfirmLicenseModal';
import { RegisterModal } from '@/system/modals/registry';
import {
  ApplicationUpdateAvailable,
  DemoSettingsModal,
  GamStopModal,
  GeoPositionDeniedModal,
  GeoPositionGPSDeniedModal,
  GeoPositionInitModal,
  GeoPositionNotInModal,
  RegulationMismatchOntarioModal,
  TerritoryNotProhibitedModal,
  UserCustomModal,
  UserFrozenModal,
} from '@/system/modals/system/components';
import { ESystemModalNames } from '@/system/modals/system/modals';

// Modals that any feature can open. `null`: there is no component yet.
RegisterModal(ESystemModalNames, {
  confirmLicenseModal: ConfirmLicenseModal,
  userFrozenModal: UserFrozenModal,
  gamStopModal: GamStopModal,
  geoPositionInit: GeoPositionInitModal,
  geoPositionDenied: GeoPositionDeniedModal,
  geoPositionGPSDenied: GeoPositionGPSDeniedModal,
  geoPositionNotIn: GeoPositionNotInModal,
  showConfirmUserModal: ShowConfirmEmailModal,
  regulationMismatchOntarioModal: RegulationMismatchOntarioModal,
  demoSettings: DemoSettingsModal,
  demoColors: null,
  downloadPWAModal: null,
  downloadAndroidAppModal: null,
  updateAvailableModal: ApplicationUpdateAvailable,
  territoryNotProhibitedModal: TerritoryNotProhibitedModal,
  userCustomModal: UserCustomModal,
});
