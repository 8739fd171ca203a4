import { createReducer } from '@reduxjs/toolkit';
import { parseServerDate } from '@/core/date/serverDate';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { preserve } from '@/core/redux/preserve';
import { userAuthLogout } from '@/core/session/actions';
import {
  pushChatMessage,
  setChatAdminReceiver,
  setChatFinalize,
  setChatHistory,
  setChatMessageAsRead,
  setChatStart,
  wsSendChatMessage,
} from './actions';
import { parsePushChatMessageElement } from './parsers';
import type { PushChatLogEntry } from './records';
import {
  EPushChatConversationStatus,
  EPushChatMessageFrom,
  type PushChatEntry,
  type PushChatMessage,
  pushChatState,
  SESSION_CLOSED,
} from './types';

preserve('pushChat', { onCurrencyChange: true });

export const pushChatReducer = createReducer(pushChatState, (builder) =>
  builder
    .addCase(setChatStart, (state) => {
      state.chatStatus = EPushChatConversationStatus.START;
    })
    .addCase(wsSendChatMessage, ({ waiting, receiver }, { message }) => {
      waiting.push({ text: message, receiver });
    })
    .addCase(pushChatMessage, ({ messages, waiting }, { msg, isRead }) => {
      for (const { text } of mergeMessages(messages, msg, isRead)) {
        const index = waiting.findIndex((message) => message.text.trim() === unescapeHtml(text).trim());
        // The server may have changed the text. Live messages come back in order, so this is the oldest one then.
        if (index >= 0 || !isRead) waiting.splice(Math.max(index, 0), 1);
      }
    })
    .addCase(setChatMessageAsRead, ({ messages }, { id }) => {
      const message = findMessage(messages, id);
      if (message) message.isRead = true;
    })
    .addCase(setChatAdminReceiver, (state, { id }) => {
      state.receiver = id;
    })
    .addCase(setChatFinalize, (state, { date }) => {
      const { messages } = state;
      // The "session closed" entry may have arrived before the session's last messages. Then it moves to the end.
      const closedIndex = messages.findLastIndex((entry) => 'serviceMessage' in entry);
      const before = messages[closedIndex - 1];
      const isSameEnd = !before || ('message' in before && before.message.sessionClosedAt === date);
      if (date && closedIndex >= 0 && isSameEnd) messages.splice(closedIndex, 1);

      const closedAt = parseServerDate(date);
      messages.push({
        serviceMessage: {
          date: closedAt.isValid() ? closedAt.valueOf() : Date.now(),
          message: 'session closed',
          type: SESSION_CLOSED,
        },
      });
      state.receiver = '';
      state.chatStatus = EPushChatConversationStatus.COMPLETE;
    })
    .addCase(setChatHistory, (state) => {
      state.historyLoaded = true;
    })
    .addCase(userAuthLogout, () => pushChatState),
);

const findMessage = (entries: PushChatEntry[], id: string) => {
  for (const entry of entries) if ('message' in entry && id && entry.message.id === id) return entry.message;
};

/**
 * Merges messages, newest first, into the entries, and returns the added ones that the player wrote. The history is sent
 * again after a reconnect, and may arrive after the first live message. So known messages stay, and each new one goes
 * before the message that follows it. Messages newer than all entries are live ones and may be unread.
 */
function mergeMessages(entries: PushChatEntry[], logs: PushChatLogEntry[], isRead?: boolean) {
  const end = entries.length;
  const ownMessages: PushChatMessage[] = [];
  let index = end;
  for (const log of logs) {
    const existing = findMessage(entries, log._id);
    if (existing) {
      if (isRead) existing.sessionClosedAt = log.session_closed_at;
      index = entries.findIndex((entry) => 'message' in entry && entry.message === existing);
    } else {
      const isLive = end > 0 && index === end;
      const message = parsePushChatMessageElement(log, isLive ? undefined : isRead);
      entries.splice(index, 0, { message });
      if (message.from === EPushChatMessageFrom.USER) ownMessages.push(message);
    }
  }
  return ownMessages;
}
