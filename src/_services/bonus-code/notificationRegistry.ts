import { alertsFrom, RegisterNotification } from '@/system/notifications/registry';
import { EBonusCodeNotificationNames } from './notifications';

const { bonusCodeActivated, bonusCodeServerError } = EBonusCodeNotificationNames;

const alert = alertsFrom(() => import('./alerts'));

RegisterNotification({
  messages: {
    [bonusCodeActivated]: (t) => t('Fascinating! You have activated a rare bonus!'),
  },
  components: {
    [bonusCodeServerError]: alert('BonusCodeServerError'),
  },
});
