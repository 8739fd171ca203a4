/*
 * Bundles the API, sagas and realtime events of contests into one object. Importing it also
 * registers the alert component under the name that the saga uses when a player qualifies.
 */
import type { Feature } from '@/core/feature';
import { RegisterNotification } from '@/system/notifications/registry';
import { UserContestQualifiedAlert } from './alerts';
import { Contests } from './api';
import { contestsEventActionMap } from './events';
import { EContestsNotificationNames } from './notifications';
import { contestsSaga } from './sagas';

/**
 * `satisfies` checks the shape but keeps the precise types of the members.
 */
export const contests = {
  api: { Contests },
  sagas: contestsSaga,
  events: contestsEventActionMap,
} satisfies Feature;

RegisterNotification(EContestsNotificationNames, {
  messages: {},
  components: {
    userContestQualifiedAlert: UserContestQualifiedAlert,
  },
});
