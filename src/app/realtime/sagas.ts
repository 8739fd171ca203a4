import { buffers, eventChannel } from 'redux-saga';
import { put, take } from 'typed-redux-saga';
import { logFailure } from '@/core/log';
import { WebsocketEventSend } from '@/core/realtime/commands';
import { websocketJoinRoom, websocketLeaveRoom } from '@/core/realtime/rooms';
import { onSocket } from '@/core/realtime/socket';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { eventActionMap } from './eventActionMap';

interface RealtimeEvent {
  name: string;
  data: unknown;
}

/** Turns every event of the realtime channel into the action of its owner. */
export function* wsControlService() {
  const events = eventChannel<RealtimeEvent>(listen, buffers.expanding());

  while (true) {
    const event = yield* take(events);
    try {
      const action = createAction(event);
      if (action) yield* put(action);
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

/** The loop hears the app's connection, whichever that is at the time. */
function listen(emit: (event: RealtimeEvent) => void) {
  return onSocket((socket) => {
    const hear = (name: string, data: unknown) => emit({ name, data });
    socket.onAny(hear);
    return () => socket.offAny(hear);
  });
}

/** An action that lacks a part came from an event without the data for it: nobody could act on it. */
function createAction({ name, data }: RealtimeEvent) {
  const action = Object.hasOwn(eventActionMap, name) && eventActionMap[name]?.(data ?? undefined);
  return action && !Object.values<unknown>(action).includes(undefined) ? action : undefined;
}

function* sendRoomCommand(cmd: WebsocketEventSend, room: string) {
  const getSocket = yield* context('ws');
  getSocket().send({ cmd, data: { room } });
}
