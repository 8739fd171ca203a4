/*
 * Turns realtime socket events into Redux actions, and room actions into socket commands. Events
 * enter a channel at once, wait there until the promised event maps resolve, and are then handled
 * one by one in order of arrival. Room commands don't depend on the maps, so they work before the
 * features have loaded.
 */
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

interface EventMaps {
  eventActionMap: EventActionMap;
  /** The events of `eventActionMap` that are ignored while nobody is signed in. */
  signedInOnlyEvents?: EventActionMap;
}

/** Dispatches the action for each realtime event. */
function* wsControlService(eventMaps: Promise<EventMaps>) {
  // Buffers the events until the features have loaded.
  const events = eventChannel<RealtimeEvent>(subscribe, buffers.expanding());
  // A rejected promise throws outside the `try` below, so it ends this saga.
  const { eventActionMap, signedInOnlyEvents = {} } = yield* call(() => eventMaps);

  while (true) {
    const event = yield* take(events);
    try {
      // Sign-in is checked when the event leaves the buffer, not when it arrived. Only the keys of
      // `signedInOnlyEvents` count; the action still comes from `eventActionMap`.
      if (Object.hasOwn(signedInOnlyEvents, event.name) && !(yield* select(getUserIsLogged))) continue;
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

export const createRealtimeSagas = (eventMaps: Promise<EventMaps>) => [
  () => wsControlService(eventMaps),
  wsRoomActions,
];

function subscribe(emit: (event: RealtimeEvent) => void) {
  return onSocket((socket) => {
    const onEvent = (name: string, data: unknown) => emit({ name, data });
    socket.onAny(onEvent);
    // Needs the same function that `onAny` received.
    return () => socket.offAny(onEvent);
  });
}

/** Returns undefined for unknown events, and for events that lack a value that their action needs. */
function createAction(actions: EventActionMap, { name, data }: RealtimeEvent) {
  const action = Object.hasOwn(actions, name) && actions[name]?.(data);
  // Checks top-level values only: `{ type, data: undefined }` is dropped, but `null`, `0` and `''`
  // pass.
  return action && !Object.values<unknown>(action).includes(undefined) ? action : undefined;
}

const joinWsRoom = ({ roomName }: ReturnType<typeof websocketJoinRoom>) =>
  sendRoomCommand(WebsocketEventSend.JOIN_ROOM, roomName);

const leaveWsRoom = ({ roomName }: ReturnType<typeof websocketLeaveRoom>) =>
  sendRoomCommand(WebsocketEventSend.LEAVE_ROOM, roomName);

function* sendRoomCommand(cmd: WebsocketEventSend, room: string) {
  // Read for each command, so a `ws` replaced by `updateSagaContext` applies from the next one.
  const getSocket = yield* context('ws');
  getSocket().send({ cmd, data: { room } });
}
