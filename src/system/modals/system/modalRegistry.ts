import { lazyPart } from '@/core/lazyPart';
import { RegisterModal } from '@/system/modals/registry';
import type { ModalComponent } from '@/system/modals/types';
import { ESystemModalNames } from './modals';

type Windows = typeof import('./windows');

/** All windows load together with the first one that is shown. */
const fromWindows = (name: keyof Windows) => lazyPart(async () => (await import('./windows'))[name] as ModalComponent);

RegisterModal({
  [ESystemModalNames.confirmLicenseModal]: fromWindows('ConfirmLicenseModal'),
  [ESystemModalNames.userFrozenModal]: fromWindows('UserFrozenModal'),
  [ESystemModalNames.gamStopModal]: fromWindows('GamStopModal'),
  [ESystemModalNames.geoPositionInit]: fromWindows('GeoPositionInitModal'),
  [ESystemModalNames.geoPositionDenied]: fromWindows('GeoPositionDeniedModal'),
  [ESystemModalNames.geoPositionGPSDenied]: fromWindows('GeoPositionGPSDeniedModal'),
  [ESystemModalNames.geoPositionNotIn]: fromWindows('GeoPositionNotInModal'),
  [ESystemModalNames.showConfirmUserModal]: fromWindows('ShowConfirmEmailModal'),
  [ESystemModalNames.regulationMismatchOntarioModal]: fromWindows('RegulationMismatchOntarioModal'),
  [ESystemModalNames.demoSettings]: fromWindows('DemoSettingsModal'),
  [ESystemModalNames.updateAvailableModal]: fromWindows('ApplicationUpdateAvailable'),
  [ESystemModalNames.territoryNotProhibitedModal]: fromWindows('TerritoryNotProhibitedModal'),
  [ESystemModalNames.userCustomModal]: fromWindows('UserCustomModal'),
});
