/*
 * Links the socket with the store in both directions. Incoming events pass through a channel as
 * actions, which `wsControlService` dispatches one by one, while `wsRoomActions` turns room
 * actions into commands to the server.
 */
import type { Action } from '@reduxjs/toolkit';
import { type EventChannel, eventChannel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { logFailure } from '@/core/log';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { WebsocketEventSend } from './commands';
import { eventActionMap } from './eventActionMap';
import { websocketJoinRoom, websocketLeaveRoom } from './rooms';
import { onSocket } from './socket';

/** Turns every event of the realtime channel into the action of its owner. */
export function* wsControlService() {
  const actions = createActionChannel();
  while (true) {
    const action = yield* take(actions);
    // An error thrown by a reducer comes back through `put`. Uncaught, it would end the loop, and
    // later events would no longer reach the store.
    try {
      yield* put(action);
    } catch (error) {
      logFailure(error);
    }
  }
}

export function* wsRoomActions() {
  yield* takeEach(websocketJoinRoom, ({ roomName }) => sendRoomCommand(WebsocketEventSend.JOIN_ROOM, roomName));
  yield* takeEach(websocketLeaveRoom, ({ roomName }) => sendRoomCommand(WebsocketEventSend.LEAVE_ROOM, roomName));
}

export const realtimeSagas = [wsControlService, wsRoomActions];

function* sendRoomCommand(cmd: WebsocketEventSend, room: string) {
  const getSocket = yield* context('ws');
  // Asks for the socket at each command, as it may have been replaced. While disconnected the
  // command is dropped; `useWebSocketRoom` asks again on `connect`.
  getSocket().send({ cmd, data: { room } });
}

/** The listeners follow the app's connection: each new one gets them all. */
function createActionChannel() {
  return eventChannel<Action>((emit) =>
    onSocket((socket) => {
      for (const [event, createAction] of Object.entries(eventActionMap)) {
        socket.on(event, (data) => {
          const action = createAction(data);
          emit(action);
        });
      }
    }),
  );
}
