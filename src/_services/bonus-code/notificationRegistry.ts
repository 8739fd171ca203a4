/*
 * Registers, as a side effect of the import, a translated text for the activation notice and a
 * component for the refusal.
 */
import { RegisterNotification } from '@/system/notifications/registry';
import { BonusCodeServerError } from './alerts';
import { EBonusCodeNotificationNames } from './notifications';

RegisterNotification(EBonusCodeNotificationNames, {
  messages: {
    bonusCodeActivated: (t) => t('Fascinating! You have activated a rare bonus!'),
  },
  components: {
    bonusCodeServerError: BonusCodeServerError,
  },
});
