/*
 * Importing this module registers the text of the rebate's success message.
 */
import { RegisterNotification } from '@/system/notifications/registry';
import { ERebateNotificationNames } from './notifications';

RegisterNotification(ERebateNotificationNames, {
  messages: {
    acceptRebateAlert: (t) => t('Rebate has been successfully exchanged'),
  },
});
