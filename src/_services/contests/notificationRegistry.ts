import { alertsFrom, RegisterNotification } from '@/system/notifications/registry';
import { EContestsNotificationNames } from './notifications';

const alert = alertsFrom(() => import('./alerts'));

RegisterNotification({
  components: {
    [EContestsNotificationNames.userContestQualifiedAlert]: alert('UserContestQualifiedAlert'),
  },
});
