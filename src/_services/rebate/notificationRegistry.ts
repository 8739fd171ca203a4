import { RegisterNotification } from '@/system/notifications/registry';
import { ERebateNotificationNames } from './notifications';

RegisterNotification({
  messages: {
    [ERebateNotificationNames.acceptRebateAlert]: (t) => t('Rebate has been successfully exchanged'),
  },
});
