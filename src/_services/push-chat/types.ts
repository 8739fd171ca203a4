import type { Id } from '@/core/http/readers';

export enum EPushChatConversationStatus {
  NONE = 'none',
  START = 'start',
  COMPLETE = 'complete',
}

export enum EPushChatMessageFrom {
  USER = 'user',
  ADMIN = 'admin',
}

export enum EPushChatMessageType {
  TEXT = 'text',
}

export interface PushChatMessage {
  id: string;
  date: string;
  from: EPushChatMessageFrom;
  isRead: boolean;
  messageType: string;
  sessionClosedAt?: string;
  /** Whether the conversation was still open when the message was loaded. */
  sessionStatus: boolean;
  /** Plain text for the type "text", else HTML. */
  text: string;
}

/** Type of the service message at the end of a conversation. */
export const SESSION_CLOSED = 'session-closed';

export interface PushChatServiceMessage {
  /** Timestamp in ms. */
  date: number;
  message: string;
  type: string;
}

export type PushChatEntry = { message: PushChatMessage } | { serviceMessage: PushChatServiceMessage };

/** A message from the player that the server hasn't confirmed yet. */
export interface WaitingMessage {
  text: string;
  receiver: Id;
}

export interface PushChatState {
  chatStatus: EPushChatConversationStatus;
  /** Despite its name, whether the history was requested. */
  historyLoaded: boolean;
  /** Oldest first. */
  messages: PushChatEntry[];
  /** Id of the agent who receives the player's messages, or empty. */
  receiver: Id;
  waiting: WaitingMessage[];
  draft: string;
}

export const pushChatState: PushChatState = {
  chatStatus: EPushChatConversationStatus.NONE,
  historyLoaded: false,
  messages: [],
  receiver: '',
  waiting: [],
  draft: '',
};
