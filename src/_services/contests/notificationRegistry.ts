import { later } from '@/app/later';
import { RegisterNotification } from '@/system/notifications/registry';
import { EContestsNotificationNames } from './notifications';

RegisterNotification(EContestsNotificationNames, {
  messages: {},
  components: {
    userContestQualifiedAlert: later('UserContestQualifiedAlert'),
  },
});
