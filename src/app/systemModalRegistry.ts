import { ShowConfirmEmailModal } from '@/_services/auth/email-confirmation/screens/ShowConfirmEmailModal';
import { ConfirmLicenseModal } from '@/_services/user/screens/ConfirmLicenseModal';
import { RegisterModal } from '@/system/modals/registry';
import { ESystemModalNames } from '@/system/modals/system/modals';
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
} from '@/system/modals/system/windows';

// The names are everybody's. What two of them look like belongs to features.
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
  updateAvailableModal: ApplicationUpdateAvailable,
  territoryNotProhibitedModal: TerritoryNotProhibitedModal,
  userCustomModal: UserCustomModal,
});
