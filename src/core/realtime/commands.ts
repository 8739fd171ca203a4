/** Commands sent through the realtime connection: `socket.send({ cmd, data })`. They have no response. */
export enum WebsocketEventSend {
  TOURNAMENT_SUBSCRIBE = 'tournament_events_subscribe',
  TOURNAMENT_UNSUBSCRIBE = 'tournament_events_unsubscribe',
  JOIN_ROOM = 'join_room',
  LEAVE_ROOM = 'leave_room',
}
