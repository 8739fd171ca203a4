import type { PushChatLogEntry } from './records';
import { EPushChatMessageFrom, EPushChatMessageType, type PushChatMessage } from './types';

/** Converts a log entry to a message. By default the player's own messages are read, and an agent's are unread. */
export function parsePushChatMessageElement(entry: PushChatLogEntry, isRead = entry.is_reply): PushChatMessage {
  const { type = '', text = '', html = '' } = entry.message ?? {};
  return {
    date: entry.date,
    from: entry.is_reply ? EPushChatMessageFrom.USER : EPushChatMessageFrom.ADMIN,
    id: entry._id,
    isRead,
    messageType: type,
    sessionClosedAt: entry.session_closed_at,
    sessionStatus: entry.session_status,
    text: type === EPushChatMessageType.TEXT ? text : html,
  };
}
