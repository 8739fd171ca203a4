import { later } from '@/app/later';
import { RegisterModal } from '@/system/modals/registry';
import { ESystemModalNames } from './modals';

RegisterModal(ESystemModalNames, {
  confirmLicenseModal: later('ConfirmLicenseModal'),
  userFrozenModal: later('UserFrozenModal'),
  gamStopModal: later('GamStopModal'),
  geoPositionInit: later('GeoPositionInitModal'),
  geoPositionDenied: later('GeoPositionDeniedModal'),
  geoPositionGPSDenied: later('GeoPositionGPSDeniedModal'),
  geoPositionNotIn: later('GeoPositionNotInModal'),
  showConfirmUserModal: later('ShowConfirmEmailModal'),
  regulationMismatchOntarioModal: later('RegulationMismatchOntarioModal'),
  demoSettings: later('DemoSettingsModal'),
  updateAvailableModal: later('ApplicationUpdateAvailable'),
  territoryNotProhibitedModal: later('TerritoryNotProhibitedModal'),
  userCustomModal: later('UserCustomModal'),
});
