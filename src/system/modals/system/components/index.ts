export { ApplicationUpdateAvailable } from './ApplicationUpdateAvailable';
export { DemoSettingsModal } from './DemoSettingsModal';
export { GamStopModal } from './GamStopModal';
export {
  GeoPositionDeniedModal,
  GeoPositionGPSDeniedModal,
  GeoPositionInitModal,
  GeoPositionNotInModal,
} from './GeoPositionModals';
export { RegulationMismatchOntarioModal } from './RegulationMismatchOntarioModal';
export { TerritoryNotProhibitedModal } from './TerritoryNotProhibitedModal';
export { UserCustomModal } from './UserCustomModal';
export { UserFrozenModal } from './UserFrozenModal';
