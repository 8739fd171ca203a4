import { createReducer } from '@reduxjs/toolkit';
import { userAuthLogout } from '@/core/session/actions';
import {
  pushChatMessage,
  setChatAdminReceiver,
  setChatFinalize,
  setChatHistory,
  setChatMessageAsRead,
  setChatStart,
} from './actions';
import { readChatDate } from './chatDate';
import { parsePushChatMessageElement } from './parsers';
import {
  EPushChatConversationStatus,
  type PushChatEntry,
  type PushChatLogEntry,
  pushChatState,
  SESSION_CLOSED,
} from './types';

export const pushChatReducer = createReducer(pushChatState, (builder) =>
  builder
    .addCase(setChatStart, (state) => {
      state.chatStatus = EPushChatConversationStatus.START;
    })
    .addCase(pushChatMessage, ({ messages }, { msg, isRead }) => {
      list(messages, msg, isRead);
    })
    .addCase(setChatMessageAsRead, ({ messages }, { id }) => {
      const message = findMessage(messages, id);
      if (message) message.isRead = true;
    })
    .addCase(setChatAdminReceiver, (state, { id }) => {
      state.receiver = id;
    })
    .addCase(setChatFinalize, (state, { date }) => {
      const closedAt = readChatDate(date) ?? new Date();
      state.messages.push({
        serviceMessage: { date: closedAt.getTime(), message: 'session closed', type: SESSION_CLOSED },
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
 */
function list(entries: PushChatEntry[], logs: PushChatLogEntry[], isRead?: boolean) {
  const end = entries.length;
  let place = end;
  for (const log of logs) {
    const listed = findMessage(entries, log._id);
    if (listed) {
      place = entries.findIndex((entry) => 'message' in entry && entry.message === listed);
    } else {
      const isNews = end > 0 && place === end;
      entries.splice(place, 0, { message: parsePushChatMessageElement(log, isNews ? undefined : isRead) });
    }
  }
}
