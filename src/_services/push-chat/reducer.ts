import { createReducer } from '@reduxjs/toolkit';
import { parseServerDate } from '@/core/date/serverDate';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { keepState } from '@/core/redux/reset';
import { userAuthLogout } from '@/core/session/actions';
import {
  pushChatMessage,
  setChatAdminReceiver,
  setChatDraft,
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
  type PushChatEntry,
  type PushChatMessage,
  type PushChatState,
  pushChatState,
  SESSION_CLOSED,
} from './types';

keepState('pushChat', { onCurrencyOrLanguageChange: true });

export const pushChatReducer = createReducer(pushChatState, (builder) =>
  builder
    .addCase(setChatStart, (state) => {
      state.chatStatus = EPushChatConversationStatus.START;
    })
    .addCase(setChatDraft, (state, { text }) => {
      state.draft = text;
    })
    .addCase(wsSendChatMessage, (state, { message }) => {
      state.waiting.push({ text: message, receiver: state.receiver });
      state.draft = '';
    })
    .addCase(pushChatMessage, (state, { msg, isRead: isHistory }) => {
      const { waiting } = state;
      // The server sends the player's messages back, which confirms them.
      for (const { text } of mergeMessages(state, msg, isHistory)) {
        const index = waiting.findIndex((message) => message.text.trim() === unescapeHtml(text).trim());
        if (index >= 0) waiting.splice(index, 1);
        // If the server has changed the text, the oldest waiting message is confirmed: live messages return in order.
        else if (!isHistory) waiting.shift();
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
      // The history may close a session that was already closed live. A new entry "session closed" then replaces the old.
      const closedIndex = messages.findLastIndex((entry) => 'serviceMessage' in entry);
      const lastOfSession = messages[closedIndex - 1];
      const isSameSession =
        !lastOfSession || ('message' in lastOfSession && lastOfSession.message.sessionClosedAt === date);
      if (date && closedIndex >= 0 && isSameSession) messages.splice(closedIndex, 1);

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
      // Set when the history is requested, not when it arrives, so that it is requested only once.
      state.historyLoaded = true;
    })
    .addCase(userAuthLogout, () => pushChatState),
);

const findMessage = (entries: PushChatEntry[], id: string) => {
  for (const entry of entries) if ('message' in entry && id && entry.message.id === id) return entry.message;
};

/**
 * Merges `logs` (newest first) into `state.messages` (oldest first), which may already contain some of them.
 * Returns the added messages that the player wrote.
 */
function mergeMessages(state: PushChatState, logs: PushChatLogEntry[], isHistory?: boolean) {
  const entries = state.messages;
  // A map, because searching the list for each message of a long history would freeze the app.
  const known = new Map<string, { message: PushChatMessage; index: number }>();
  for (const [index, entry] of entries.entries()) {
    if ('message' in entry && entry.message.id) known.set(entry.message.id, { message: entry.message, index });
  }
  /** New entries, newest first, by the index at which they are inserted. */
  const added: PushChatEntry[][] = [];
  const ownMessages: PushChatMessage[] = [];
  let insertIndex = entries.length;
  for (const log of logs) {
    const existing = known.get(log._id);
    if (existing) {
      // Live messages don't contain this date.
      if (isHistory) existing.message.sessionClosedAt = log.session_closed_at;
      insertIndex = existing.index;
    } else {
      // The history counts as read, except for what was missed while offline: messages newer than all entries.
      const isMissed = entries.length > 0 && insertIndex === entries.length;
      const isOwn = log.is_reply;
      const message = parsePushChatMessageElement(log, (isHistory && !isMissed) || isOwn);
      added[insertIndex] ??= [];
      added[insertIndex]?.push({ message });
      if (message.id) known.set(message.id, { message, index: insertIndex });
      if (isOwn) ownMessages.push(message);
    }
  }
  const getAdded = (index: number) => added[index]?.reverse() ?? [];
  state.messages = [...entries.flatMap((entry, index) => [...getAdded(index), entry]), ...getAdded(entries.length)];
  return ownMessages;
}
