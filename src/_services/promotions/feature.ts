/*
 * Bundles the API class, sagas and realtime events of promotions for the app. Importing this
 * module also registers the sport quest modal, so that it can be opened by name.
 */
import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { Promotions } from './api';
import { promotionsEventActionMap } from './events';
import { EPromotionsModalNames } from './modals';
import { promotionsSaga } from './sagas';
import { SportQuestModal } from './screens/SportQuestModal';

export const promotions = {
  api: { Promotions },
  sagas: promotionsSaga,
  signedInOnlyEvents: promotionsEventActionMap,
} satisfies Feature;

RegisterModal(EPromotionsModalNames, { sportQuestModal: SportQuestModal });
