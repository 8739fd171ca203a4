import '@/system/notifications/system/notificationRegistry';
import { ShowConfirmEmailModal } from '@/_services/auth/email-confirmation/screens/ShowConfirmEmailModal';
import { ConfirmLicenseModal } from '@/_services/user/screens/ConfirmLicenseModal';
import { applicationEventActionMap, signedInOnlyEventMap } from '@/app/realtime/events';
import { exchangeRatesSaga } from '@/core/exchange-rates/sagas';
import type { Feature } from '@/core/feature';
import { vantorSaga } from '@/core/vantor/sagas';
import { FooterAPI } from '@/shell/footer/api';
import { footerReducer } from '@/shell/footer/reducer';
import { footerSaga } from '@/shell/footer/sagas';
import { routerSaga } from '@/shell/routes/sagas';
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

/** API classes, reducers, sagas and events that belong to no other feature. */
export const app = {
  api: { Footer: FooterAPI },
  reducers: { footer: footerReducer },
  sagas: [exchangeRatesSaga, routerSaga, vantorSaga, footerSaga],
  events: applicationEventActionMap,
  signedInOnlyEvents: signedInOnlyEventMap,
} satisfies Feature;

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
