import type { Action } from '@reduxjs/toolkit';
import { call, put, select, take, takeLatest } from 'typed-redux-saga';
import { newConnections } from '@/core/realtime/newConnections';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import {
  pushChatMessage,
  setChatAdminReceiver,
  setChatFinalize,
  setChatHistory,
  setChatStart,
  wsSendChatMessage,
  wsSetChatFinalize,
  wsSetChatHistory,
  wsSetChatMessage,
  wsSetChatSessionOpened,
  wsSetChatStart,
} from './actions';
import { ChatWebsocketEvent } from './events';
import { getChatMessages, getChatReceiver, getHistoryLoaded, getWaitingMessages } from './selectors';
import { EPushChatMessageType, type WaitingMessage } from './types';

/** Sends and receives the chat's messages, all over the realtime channel. */
export function* pushChatSaga() {
  yield* takeEach(wsSetChatHistory, wsChatHistory);
  yield* takeEach(wsSetChatMessage, wsGetMessage);
  yield* takeEach(wsSendChatMessage, wsPushMessage);
  yield* takeEach(wsSetChatStart, wsSessionStart);
  yield* takeEach(wsSetChatSessionOpened, function* () {
    yield* put(setChatStart());
  });
  yield* takeEach(wsSetChatFinalize, wsFinalize);
  yield* takeLatest(newConnections(), resendLost);
}

function* wsChatHistory({ data }: ReturnType<typeof wsSetChatHistory>) {
  const logs = data.logs.filter(({ message }) => message);
  yield* put(pushChatMessage(logs, true));
  const [newest] = logs;
  if (!newest) return;

  if (newest.session_status) {
    const firstAgent = logs.findLast(({ is_reply }) => !is_reply)?.receiver;
    // An agent who has written a live message since then stays the receiver.
    if (firstAgent && !(yield* select(getChatReceiver))) yield* put(setChatAdminReceiver(firstAgent));
    yield* put(setChatStart());
    return;
  }
  // The history is sent again after a reconnect. Its end may be in the list already.
  const last = (yield* select(getChatMessages)).at(-1);
  if (last && 'message' in last) yield* put(setChatFinalize(newest.session_closed_at));
}

function* wsGetMessage({ data }: ReturnType<typeof wsSetChatMessage>) {
  if (!data.message) return;
  yield* put(pushChatMessage([data]));
  if (!data.is_reply && data.sender) yield* put(setChatAdminReceiver(data.sender));
}

function* wsPushMessage({ message }: ReturnType<typeof wsSendChatMessage>) {
  yield* call(sendMessage, { text: message, receiver: yield* select(getChatReceiver) });
}

function* sendMessage({ text, receiver }: WaitingMessage) {
  const getSocket = yield* context('ws');
  getSocket().send({
    cmd: ChatWebsocketEvent.CHAT_PUSH,
    data: { message: { text, type: EPushChatMessageType.TEXT }, receiver },
  });
}

function* wsSessionStart() {
  if (yield* select(getHistoryLoaded)) return;
  yield* put(setChatHistory());
  yield* call(requestHistory);
}

function* wsFinalize() {
  yield* put(setChatFinalize());
}

/** Requests the history. Without a connection, `resendLost` does so after the next one. */
function* requestHistory() {
  const getSocket = yield* context('ws');
  getSocket().send({ cmd: ChatWebsocketEvent.CHAT_HISTORY_SEND });
}

/**
 * Reloads the history after a reconnect, as messages may have been missed. Then resends the player's messages that the
 * history doesn't contain.
 */
function* resendLost() {
  if (!(yield* select(getHistoryLoaded))) return;
  const unconfirmed = yield* select(getWaitingMessages);
  yield* call(requestHistory);
  yield* take((action: Action) => pushChatMessage.match(action) && Boolean(action.isRead));
  const waiting = yield* select(getWaitingMessages);
  for (const message of unconfirmed) if (waiting.includes(message)) yield* call(sendMessage, message);
}
