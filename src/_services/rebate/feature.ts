/*
 * Bundles the rebate's API, reducer and saga into one feature object, and registers its
 * notification text when the module is loaded.
 */
import type { Feature } from '@/core/feature';
import { RegisterNotification } from '@/system/notifications/registry';
import { RebateAPI } from './api';
import { ERebateNotificationNames } from './notifications';
import { rebateReducer } from './reducer';
import { rebateSaga } from './sagas';

/**
 * `satisfies` checks the shape but keeps the exact types of the keys.
 */
export const rebate = {
  api: { Rebate: RebateAPI },
  reducers: { rebate: rebateReducer },
  sagas: [rebateSaga],
} satisfies Feature;

RegisterNotification(ERebateNotificationNames, {
  messages: {
    acceptRebateAlert: (t) => t('Rebate has been successfully exchanged'),
  },
});
