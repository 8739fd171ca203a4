/*
 * Maps the chat's socket events to actions and names the commands that the app sends. An event
 * whose data is used is paired with its reader from `records` through `event`; the others map
 * straight to an action.
 */
import { type EventActionMap, event } from '@/core/realtime/types';
import {
  wsSetChatFinalize,
  wsSetChatHistory,
  wsSetChatMessage,
  wsSetChatSessionOpened,
  wsSetChatStart,
} from './actions';
import { pushChatHistory, pushChatLogEntry } from './records';

export enum ChatWebsocketEvent {
  /** The app should request the history. */
  CHAT_OPEN_CHAT_SESSION = 'open_chat_session',
  /** A conversation has begun. */
  CHAT_SESSION_OPENED = 'session-opened',
  CHAT_CHAT = 'chat',
  CHAT_HISTORY = 'history',
  CHAT_FINALIZE_CHAT = 'finalize-chat',
  // Commands that the app sends:
  CHAT_PUSH = 'chat_push',
  /**
   * Asks for the history; the answer arrives as `CHAT_HISTORY`.
   */
  CHAT_HISTORY_SEND = 'chat_history',
}

export const chatEventActionMap: EventActionMap = {
  [ChatWebsocketEvent.CHAT_SESSION_OPENED]: wsSetChatSessionOpened,
  [ChatWebsocketEvent.CHAT_OPEN_CHAT_SESSION]: wsSetChatStart,
  [ChatWebsocketEvent.CHAT_CHAT]: event(pushChatLogEntry, wsSetChatMessage),
  [ChatWebsocketEvent.CHAT_FINALIZE_CHAT]: wsSetChatFinalize,
  [ChatWebsocketEvent.CHAT_HISTORY]: event(pushChatHistory, wsSetChatHistory),
};
