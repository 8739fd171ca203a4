import { later } from '@/app/later';
import { RegisterNotification } from '@/system/notifications/registry';
import { EBonusCodeNotificationNames } from './notifications';

RegisterNotification(EBonusCodeNotificationNames, {
  messages: {
    bonusCodeActivated: (t) => t('Fascinating! You have activated a rare bonus!'),
  },
  components: {
    bonusCodeServerError: later('BonusCodeServerError'),
  },
});
