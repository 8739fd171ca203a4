import { buffers, eventChannel } from 'redux-saga';
import { call, put, select, take } from 'typed-redux-saga';
import { getUserIsLogged } from '@/_services/user/selectors';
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

interface Owners {
  eventActionMap: EventActionMap;
  /** Those of the events that a visitor hears nothing of. */
  playersEvents?: EventActionMap;
}

/** Turns every event of the realtime channel into the action of its owner. Until the owners have loaded, events wait. */
function* wsControlService(loadOwners: () => Promise<Owners>) {
  const events = eventChannel<RealtimeEvent>(listen, buffers.expanding());
  const { eventActionMap, playersEvents = {} } = yield* call(loadOwners);

  while (true) {
    const event = yield* take(events);
    try {
      if (Object.hasOwn(playersEvents, event.name) && !(yield* select(getUserIsLogged))) continue;
      const action = createAction(eventActionMap, event);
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

export const realtimeSagas = (loadOwners: () => Promise<Owners>) => [() => wsControlService(loadOwners), wsRoomActions];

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
  const action = Object.hasOwn(actions, name) && actions[name]?.(data);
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
