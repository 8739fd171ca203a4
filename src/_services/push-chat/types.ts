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
  sessionStatus: boolean;
  /** Plain text for the type "text", else HTML. */
  text: string;
}

/** The type of the line that tells of the end. */
export const SESSION_CLOSED = 'session-closed';

export interface PushChatServiceMessage {
  /** In milliseconds. */
  date: number;
  message: string;
  type: string;
}

export type PushChatEntry = { message: PushChatMessage } | { serviceMessage: PushChatServiceMessage };

/** What the player has written, until the server sends it back. */
export interface WaitingMessage {
  text: string;
  /** The agent to whom it goes. */
  receiver: string;
}

export interface PushChatState {
  chatStatus: EPushChatConversationStatus;
  /** It has been asked for; a new connection asks again. */
  historyLoaded: boolean;
  /** In display order, the oldest first. */
  messages: PushChatEntry[];
  /** The agent to whom the player's messages go; empty while none is known. */
  receiver: string;
  waiting: WaitingMessage[];
}

export const pushChatState: PushChatState = {
  chatStatus: EPushChatConversationStatus.NONE,
  historyLoaded: false,
  messages: [],
  receiver: '',
  waiting: [],
};
