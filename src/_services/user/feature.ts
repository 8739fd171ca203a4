/*
 * Registers the player's API classes and saga; `satisfies` checks them but keeps their exact
 * types.
 */
import type { Feature } from '@/core/feature';
import { Notifications, Terms, User } from './api';
import { userSaga } from './sagas';

export const user = {
  api: { User, UserNotifications: Notifications, UserTerms: Terms },
  sagas: [userSaga],
} satisfies Feature;
