import type { RootState } from '@/app/state';
import {
  getUserInfoPartialAction,
  putNotificationItem,
  removeNotificationItem,
  setNotificationsViewed,
  setUserLogged,
  setUserUpdateData,
  updateUserStatusAction,
  wsUserBalance,
} from './actions';
import { updateUserLimitsAction, updateUserLimitsFieldsAction } from './limits';
import type { UserNotification, UserRecord, UserStatus } from './records';

/** Test data: loads that need certain arguments (`app/patches.test.ts`). */
export const loadActions = [getUserInfoPartialAction(['balance', 'casino_limits'])];

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ user }: RootState) => {
  const [notification] = user.notifications.notifications as [UserNotification];
  return [
    setUserLogged({ ...(user.user as UserRecord), last_name: 'Newest' }),
    setUserUpdateData({ first_name: 'Newest', freezed: true }),
    wsUserBalance({ currency: 'EUR', balance: 7 }),
    updateUserLimitsAction({ reality_check_period: 7 }),
    updateUserLimitsFieldsAction({ pause_my_play: true }),
    updateUserStatusAction({ current: { amount: 7 } as UserStatus }),
    putNotificationItem({ ...notification, _id: 'newest', name: 'newest' }),
    setNotificationsViewed(['newest']),
    removeNotificationItem(notification.name),
  ];
};
