import { later } from '@/app/later';
import { RegisterModal } from '@/system/modals/registry';
import { ESystemModalNames } from './modals';

RegisterModal({
  [ESystemModalNames.confirmLicenseModal]: later('ConfirmLicenseModal'),
  [ESystemModalNames.userFrozenModal]: later('UserFrozenModal'),
  [ESystemModalNames.gamStopModal]: later('GamStopModal'),
  [ESystemModalNames.geoPositionInit]: later('GeoPositionInitModal'),
  [ESystemModalNames.geoPositionDenied]: later('GeoPositionDeniedModal'),
  [ESystemModalNames.geoPositionGPSDenied]: later('GeoPositionGPSDeniedModal'),
  [ESystemModalNames.geoPositionNotIn]: later('GeoPositionNotInModal'),
  [ESystemModalNames.showConfirmUserModal]: later('ShowConfirmEmailModal'),
  [ESystemModalNames.regulationMismatchOntarioModal]: later('RegulationMismatchOntarioModal'),
  [ESystemModalNames.demoSettings]: later('DemoSettingsModal'),
  [ESystemModalNames.updateAvailableModal]: later('ApplicationUpdateAvailable'),
  [ESystemModalNames.territoryNotProhibitedModal]: later('TerritoryNotProhibitedModal'),
  [ESystemModalNames.userCustomModal]: later('UserCustomModal'),
});
