/*
 * Gathers the parts of the responsible gaming feature for the app: the API class, the reducer, the
 * saga and the realtime events, which are handled just for signed-in players. Importing the module
 * also has an effect: it registers the modals and notices, which are then opened by name.
 */
import type { TFunction } from 'i18next';
import type { Feature } from '@/core/feature';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { RegisterModal } from '@/system/modals/registry';
import { RegisterNotification } from '@/system/notifications/registry';
import { GameRealityCheckAlert, LimitsIncreaseSpendLimitAlert } from './alerts';
import { ResponsibleGamingAPI } from './api';
import { responsibleGamingEventActionMap } from './events';
import { EResponsibleGamingModalNames } from './modals';
import { EResponsibleGamingNotificationNames } from './notifications';
import { profileLimits } from './reducer';
import { responsibleGamingSaga } from './sagas';
import { GameRealityCheckModal } from './screens/GameRealityCheckModal';
import { PasswordCheckModal } from './screens/PasswordCheckModal';
import { ResponsibleGamingReminderModal } from './screens/ResponsibleGamingReminderModal';

export const responsibleGaming = {
  api: { ProfileLimits: ResponsibleGamingAPI },
  reducers: { profileLimits },
  sagas: responsibleGamingSaga,
  signedInOnlyEvents: responsibleGamingEventActionMap,
} satisfies Feature;

// The keys must match the names in `EResponsibleGamingModalNames`, by which `showModal` finds a
// modal.
RegisterModal(EResponsibleGamingModalNames, {
  passwordCheckModal: PasswordCheckModal,
  gameRealityCheckModal: GameRealityCheckModal,
  responsibleGamingReminderModal: ResponsibleGamingReminderModal,
});

/**
 * The error text itself is the translation key. By default, i18next returns the key if it has no
 * translation, so an unknown server text is shown as it came.
 */
const translateError = (t: TFunction, { error }: { error: string }) => t(error);

// `messages` are notices with just a text, built from the settings of the notification;
// `components` render themselves.
RegisterNotification(EResponsibleGamingNotificationNames, {
  messages: {
    userUpdateLimitSuccess: (t) => t('Limit has been saved'),
    userUpdateLimitError: translateError,
    userConfirmLimitSuccess: (t) => t('Limit has been confirmed'),
    userRemoveLimitSuccess: (t) => t('Limit has been removed'),
    // The weeks and days here must agree with the limits that are checked before the request:
    // 60,480 and 129,600 minutes.
    userLimitTakeBreakMaxWeeks: (t, { regulation }) =>
      regulation === EInitDataRegulation.ONTARIO
        ? t("You can't take a break for more than 90 days")
        : t("You can't take a break for more than 6 weeks"),
    userNetDepositError: translateError,
    userLimitsPaymentDeclinedDuePauseMyPlay: (t) =>
      t('We’re afraid you cannot play games or deposit right now because your ‘Pause My Play’ is currently active.'),
    // The period and the kind of limit, such as "weekly" and "deposit", are translated on their
    // own before they are put into the sentence.
    userLimitsPaymentDeclinedDueLimit: (t, settings) =>
      t('You have reached your {{timePeriod}} {{limitType}} limit!', {
        timePeriod: t(settings.timePeriod),
        limitType: t(settings.limitType),
      }),
    userLimitsPaymentDeclinedDueAdminLimit: (t, { support }) =>
      t(
        'To keep your adventure on track we applied some safety limits to your account. To raise these limits please contact our Support team via live chat or email: {{support}}.',
        { support },
      ),
  },
  components: {
    userLimitsIncreaseSpendLimit: LimitsIncreaseSpendLimitAlert,
    gameRealityCheckAlert: GameRealityCheckAlert,
  },
});
