import type { Action } from '@reduxjs/toolkit';
import { call, put, select, take, takeLatest } from 'typed-redux-saga';
import { createConnectionChannel } from '@/core/realtime/newConnections';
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

export function* pushChatSaga() {
  yield* takeEach(wsSetChatHistory, wsChatHistory);
  yield* takeEach(wsSetChatMessage, wsGetMessage);
  yield* takeEach(wsSendChatMessage, wsPushMessage);
  yield* takeEach(wsSetChatStart, wsSessionStart);
  yield* takeEach(wsSetChatSessionOpened, function* () {
    yield* put(setChatStart());
  });
  yield* takeEach(wsSetChatFinalize, wsFinalize);
  yield* takeLatest(createConnectionChannel(), resendLostMessages);
}

/** Adds the history, and finds out from its newest message whether the conversation is still open. */
function* wsChatHistory({ data }: ReturnType<typeof wsSetChatHistory>) {
  const logs = data.logs.filter(({ message }) => message);
  const isRead = true;
  yield* put(pushChatMessage(logs, isRead));
  const [newest] = logs;
  if (!newest) return;

  if (newest.session_status) {
    // In the history, an agent's own messages also name the agent as `receiver`.
    const firstAgent = logs.findLast(({ is_reply }) => !is_reply)?.receiver;
    // If a live message has already set the receiver, that agent is more recent.
    if (firstAgent && !(yield* select(getChatReceiver))) yield* put(setChatAdminReceiver(firstAgent));
    yield* put(setChatStart());
    return;
  }
  // After a reconnect, the conversation may already be marked as closed.
  const lastEntry = (yield* select(getChatMessages)).at(-1) ?? {};
  if (!('serviceMessage' in lastEntry)) yield* put(setChatFinalize(newest.session_closed_at));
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

/** Requests the history once. */
function* wsSessionStart() {
  if (yield* select(getHistoryLoaded)) return;
  yield* put(setChatHistory());
  yield* call(requestHistory);
}

function* wsFinalize() {
  yield* put(setChatFinalize());
}

function* requestHistory() {
  const getSocket = yield* context('ws');
  getSocket().send({ cmd: ChatWebsocketEvent.CHAT_HISTORY_SEND });
}

/** Reloads the history after a reconnect, and resends the player's messages that it doesn't contain. */
function* resendLostMessages() {
  if (!(yield* select(getHistoryLoaded))) return;
  const sentBeforeReconnect = yield* select(getWaitingMessages);
  yield* call(requestHistory);
  // `isRead` is only set for the history.
  yield* take((action: Action) => pushChatMessage.match(action) && Boolean(action.isRead));
  const stillWaiting = yield* select(getWaitingMessages);
  for (const message of sentBeforeReconnect) if (stillWaiting.includes(message)) yield* call(sendMessage, message);
}
