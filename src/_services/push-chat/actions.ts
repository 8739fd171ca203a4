/*
 * Defines the actions that connect the chat's socket events, sagas, reducer and components. Those
 * without the `ws` prefix change the state in `pushChatReducer`; those with it start work in
 * `pushChatSaga`, which then puts actions of the first kind. `wsSendChatMessage` does both: the
 * reducer queues the text, then the saga sends it.
 */
import type { Id, Read } from '@/core/http/readers';
import { defineAction } from '@/core/redux/defineAction';
import type { PushChatLogEntry, pushChatHistory } from './records';

export enum EPushChatActionTypes {
  SET_CHAT_START = '@push_chat/SET_CHAT_START',
  PUSH_CHAT_MESSAGES = '@push_chat/PUSH_CHAT_MESSAGES',
  SET_CHAT_MESSAGE_AS_READ = '@push_chat/SET_CHAT_MESSAGE_AS_READ',
  SET_CHAT_ADMIN_RECEIVER = '@push_chat/SET_CHAT_ADMIN_RECEIVER',
  SET_CHAT_FINALIZE = '@push_chat/SET_CHAT_FINALIZE',
  /**
   * Carries no messages and only sets `historyLoaded`; the messages come with
   * `WS_SET_CHAT_HISTORY`.
   */
  SET_CHAT_HISTORY = '@push_chat/SET_CHAT_HISTORY',
  SET_CHAT_DRAFT = '@push_chat/SET_CHAT_DRAFT',
  WS_SET_CHAT_START = '@push_chat/WS_SET_CHAT_START',
  WS_SET_CHAT_SESSION_OPENED = '@push_chat/WS_SET_CHAT_SESSION_OPENED',
  WS_SET_CHAT_FINALIZE = '@push_chat/WS_SET_CHAT_FINALIZE',
  WS_SET_CHAT_MESSAGE = '@push_chat/WS_SET_CHAT_MESSAGE',
  WS_SET_CHAT_HISTORY = '@push_chat/WS_SET_CHAT_HISTORY',
  WS_SEND_CHAT_MESSAGE = '@push_chat/WS_SEND_CHAT_MESSAGE',
}

/** Marks the conversation as open. */
export const setChatStart = defineAction(EPushChatActionTypes.SET_CHAT_START);

/** Adds messages, newest first. `isRead` is only set for the history. */
export const pushChatMessage = defineAction(
  EPushChatActionTypes.PUSH_CHAT_MESSAGES,
  (msg: PushChatLogEntry[], isRead?: boolean) => ({ msg, isRead }),
);

/**
 * Changes nothing if the id is empty or belongs to no message in the list.
 */
export const setChatMessageAsRead = defineAction(EPushChatActionTypes.SET_CHAT_MESSAGE_AS_READ, (id: string) => ({
  id,
}));

/** Stores the id of the agent who receives the player's messages. */
export const setChatAdminReceiver = defineAction(EPushChatActionTypes.SET_CHAT_ADMIN_RECEIVER, (id: Id) => ({
  id,
}));

/** Marks the conversation as closed. */
export const setChatFinalize = defineAction(EPushChatActionTypes.SET_CHAT_FINALIZE, (date?: string) => ({ date }));

/** Marks the history as requested. */
export const setChatHistory = defineAction(EPushChatActionTypes.SET_CHAT_HISTORY);

/**
 * `wsSendChatMessage` resets the draft to an empty string.
 */
export const setChatDraft = defineAction(EPushChatActionTypes.SET_CHAT_DRAFT, (text: string) => ({ text }));

/** Requests the history, unless it has already been requested. */
export const wsSetChatStart = defineAction(EPushChatActionTypes.WS_SET_CHAT_START);

/**
 * The text stays in the `waiting` queue until the server returns the message, so that it can be
 * sent again after a reconnect.
 */
export const wsSendChatMessage = defineAction(EPushChatActionTypes.WS_SEND_CHAT_MESSAGE, (message: string) => ({
  message,
}));

// Events from the server

export const wsSetChatSessionOpened = defineAction(EPushChatActionTypes.WS_SET_CHAT_SESSION_OPENED);

/**
 * Has no date, so it adds a "session closed" entry without replacing an earlier one. A later
 * history with a date can replace it.
 */
export const wsSetChatFinalize = defineAction(EPushChatActionTypes.WS_SET_CHAT_FINALIZE);

/**
 * The saga ignores an entry without `message`. An agent's entry also makes its `sender` the
 * receiver of the player's next messages.
 */
export const wsSetChatMessage = defineAction(EPushChatActionTypes.WS_SET_CHAT_MESSAGE, (data: PushChatLogEntry) => ({
  data,
}));

/**
 * The `session_status` of the newest entry that has a `message` decides whether the conversation
 * is marked as open or closed.
 */
export const wsSetChatHistory = defineAction(
  EPushChatActionTypes.WS_SET_CHAT_HISTORY,
  (data: Read<typeof pushChatHistory>) => ({ data }),
);
