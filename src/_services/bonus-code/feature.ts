/*
 * Bundles the API and the saga of bonus codes as one feature. Importing the module also registers
 * how the two notifications are displayed: one as a translated text, the other as a component.
 */
import type { Feature } from '@/core/feature';
import { RegisterNotification } from '@/system/notifications/registry';
import { BonusCodeServerError } from './alerts';
import { BonusCodeAPI } from './api';
import { EBonusCodeNotificationNames } from './notifications';
import { bonusCodeSaga } from './sagas';

export const bonusCode = {
  api: { PromoBonusCode: BonusCodeAPI },
  sagas: [bonusCodeSaga],
} satisfies Feature;

RegisterNotification(EBonusCodeNotificationNames, {
  messages: {
    bonusCodeActivated: (t) => t('Fascinating! You have activated a rare bonus!'),
  },
  components: {
    bonusCodeServerError: BonusCodeServerError,
  },
});
