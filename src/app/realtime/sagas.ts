import { buffers, eventChannel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { normalize } from '@/core/http/normalize';
import { logFailure } from '@/core/log';
import { WebsocketEventSend } from '@/core/realtime/commands';
import { websocketJoinRoom, websocketLeaveRoom } from '@/core/realtime/rooms';
import { onSocket } from '@/core/realtime/socket';
import type { EventActionMap } from '@/core/realtime/types';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';

interface RealtimeEvent {
  name: string;
  data: unknown;
}

/** Turns every event of the realtime channel into the action of its owner. Until the owners have loaded, events wait. */
function* wsControlService(loadActions: () => Promise<EventActionMap>) {
  const events = eventChannel<RealtimeEvent>(listen, buffers.expanding());
  const actions = yield* call(loadActions);

  while (true) {
    const event = yield* take(events);
    try {
      const action = createAction(actions, event);
      if (action) yield* put(action);
    } catch (error) {
      logFailure(error);
    }
  }
}

function* wsRoomActions() {
  yield* takeEach(websocketJoinRoom, joinWsRoom);
  yield* takeEach(websocketLeaveRoom, leaveWsRoom);
}

export const realtimeSagas = (loadActions: () => Promise<EventActionMap>) => [
  () => wsControlService(loadActions),
  wsRoomActions,
];

/** The loop hears the app's connection, whichever that is at the time. */
function listen(emit: (event: RealtimeEvent) => void) {
  return onSocket((socket) => {
    const hear = (name: string, data: unknown) => emit({ name, data });
    socket.onAny(hear);
    return () => socket.offAny(hear);
  });
}

/** An action that lacks a part came from an event without the data for it: nobody could act on it. */
function createAction(actions: EventActionMap, { name, data }: RealtimeEvent) {
  const action = Object.hasOwn(actions, name) && actions[name]?.(normalize(data));
  return action && !Object.values<unknown>(action).includes(undefined) ? action : undefined;
}

const joinWsRoom = ({ roomName }: ReturnType<typeof websocketJoinRoom>) =>
  sendRoomCommand(WebsocketEventSend.JOIN_ROOM, roomName);

const leaveWsRoom = ({ roomName }: ReturnType<typeof websocketLeaveRoom>) =>
  sendRoomCommand(WebsocketEventSend.LEAVE_ROOM, roomName);

function* sendRoomCommand(cmd: WebsocketEventSend, room: string) {
  const getSocket = yield* context('ws');
  getSocket().send({ cmd, data: { room } });
}
