/*
 * Holds the room names and the two actions that ask to join or leave one. `wsRoomActions` answers
 * each action with a command to the server that carries its `roomName`.
 */
import { defineAction } from '@/core/redux/defineAction';

/** Rooms to join in order to receive certain events. */
export enum WebsocketRooms {
  VACATION_ROOM = 'vacation',
  LIVEDEALERS_SECTIONS = 'live_dealers_section',
  EXCHANGE_RATES = 'exchange_rates',
}

export enum EWSSystemActionTypes {
  JOIN_ROOM = '@ws-system/JOIN_ROOM',
  LEAVE_ROOM = '@ws-system/LEAVE_ROOM',
}

export const websocketJoinRoom = defineAction(EWSSystemActionTypes.JOIN_ROOM, (roomName: string) => ({ roomName }));
export const websocketLeaveRoom = defineAction(EWSSystemActionTypes.LEAVE_ROOM, (roomName: string) => ({ roomName }));
