/*
 * Registers, as a side effect of its import, the component that shows `userContestQualifiedAlert`
 * notices.
 */
import { RegisterNotification } from '@/system/notifications/registry';
import { UserContestQualifiedAlert } from './alerts';
import { EContestsNotificationNames } from './notifications';

RegisterNotification(EContestsNotificationNames, {
  messages: {},
  components: {
    userContestQualifiedAlert: UserContestQualifiedAlert,
  },
});
