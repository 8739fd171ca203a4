/*
 * Compares the list of features and the registries with what the source files export, then checks
 * which actions realtime events become.
 */
import { modalMap } from '@/system/modals/modalMap';
import { CustomNotifications } from '@/system/notifications/registry';
import { findExports } from '@/testing/findExports';
import { eventActionMap, features } from './features';

// Compared as sets, so neither order nor repeats matter.
it('lists every feature', () => {
  expect(new Set(features)).toEqual(new Set(findExports('feature.ts')));
});

// The first entry of each row completes the test's title, so a failure says where the missing name
// belongs.
it.each([
  [
    'modal: add its component to `RegisterModal` in feature.ts',
    findExports('modals.ts', /Names$/).flatMap(Object.values),
    modalMap,
  ],
  [
    'notice: add its text to `RegisterNotification` in feature.ts',
    findExports('notifications.ts', /Names$/).flatMap(Object.values),
    CustomNotifications,
  ],
  [
    'realtime event: add its map to `events` or `signedInOnlyEvents` in feature.ts',
    findExports('events.ts', /Map$/).flatMap(Object.keys),
    new Map(Object.entries(eventActionMap)),
  ],
])('knows every %s', (_, names, known) => {
  // Sorted arrays rather than sets: an event that two maps declare appears twice in `names` but
  // once among the keys, so the clash fails here.
  expect([...known.keys()].sort()).toEqual(names.sort());
});

/**
 * One payload for all events. An action creator that reads `sid` under another name gets undefined
 * instead of 's1' and fails.
 */
const data = { state: 'required', amount: 500, sid: 's1' };

test.each([
  ['balance', { type: '@user/WS_USER_BALANCE', data }],
  ['vip_level', { type: '@user/SET_USER_UPDATE_DATA', fields: data }],
  ['logout_from_sessions', { type: '@ws_user/WS_USER_LOGOUT_FROM_SESSIONS', sid: 's1' }],
  ['user_payout_status_update', { type: '@ws_user/USER_PAYOUT_STATUS_UPDATE', limits: data }],
  ['payment', { type: '@cashier/WS_CASHIER_PAYMENT', data }],
  ['low_money', { type: '@cashier/WS_CASHIER_LOW_MONEY' }],
  ['user_present_removed', { type: '@promo/WS_PROMO_NAVIGATE_TO_PROMO', data: { ...data, redirect_promo: false } }],
  ['user_promo_banned_message', { type: '@promo/WS_PROMO_BANNED_MESSAGE' }],
  ['user_document_changed', { type: '@verification/GET_VERIFICATION', silent: true }],
  ['wealth_declaration_state_changed', { type: '@ws_profile/WS_SOURCE_OF_WEALTH_UPDATE', wealthStatus: 'required' }],
  ['casino_limits_need_confirm', { type: '@ws_profile/WS_SET_USER_INCREASE_SPEND_LIMIT' }],
])('"%s" creates its action with exactly the data that the feature uses', (event, action) => {
  // An event without an entry gives undefined here, which equals none of the expected actions.
  expect(eventActionMap[event]?.(data)).toEqual(action);
});
