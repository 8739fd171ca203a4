import { later } from '@/app/later';
import { RegisterNotification } from '@/system/notifications/registry';
import { EContestsNotificationNames } from './notifications';

RegisterNotification({
  components: {
    [EContestsNotificationNames.userContestQualifiedAlert]: later('UserContestQualifiedAlert'),
  },
});
