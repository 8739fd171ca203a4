/*
 * Bundles the chat's reducer, saga and socket events into one `Feature` with the state key
 * `pushChat`.
 */
import type { Feature } from '@/core/feature';
import { chatEventActionMap } from './events';
import { pushChatReducer } from './reducer';
import { pushChatSaga } from './sagas';

export const pushChat = {
  reducers: { pushChat: pushChatReducer },
  sagas: [pushChatSaga],
  events: chatEventActionMap,
} satisfies Feature;
