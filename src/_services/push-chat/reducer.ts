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
      for (const { text } of list(messages, msg, isRead)) {
        const place = waiting.findIndex((own) => own.text.trim() === unescapeHtml(text).trim());
        // Live ones come back in turn, so it is the oldest whose text the server has changed.
        if (place >= 0 || !isRead) waiting.splice(Math.max(place, 0), 1);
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
      // The end may have been told before its session's last messages came.
      const told = messages.findLastIndex((entry) => 'serviceMessage' in entry);
      const before = messages[told - 1];
      const isSameEnd = !before || ('message' in before && before.message.sessionClosedAt === date);
      if (date && told >= 0 && isSameEnd) messages.splice(told, 1);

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
 * A history comes again after a lost connection, and may come after the first live message. So what is listed already
 * stays, and everything else takes its place before the message that follows it. What follows all is news.
 * Gives what the player has written of it.
 */
function list(entries: PushChatEntry[], logs: PushChatLogEntry[], isRead?: boolean) {
  const end = entries.length;
  const own: PushChatMessage[] = [];
  let place = end;
  for (const log of logs) {
    const listed = findMessage(entries, log._id);
    if (listed) {
      if (isRead) listed.sessionClosedAt = log.session_closed_at;
      place = entries.findIndex((entry) => 'message' in entry && entry.message === listed);
    } else {
      const isNews = end > 0 && place === end;
      const message = parsePushChatMessageElement(log, isNews ? undefined : isRead);
      entries.splice(place, 0, { message });
      if (message.from === EPushChatMessageFrom.USER) own.push(message);
    }
  }
  return own;
}
