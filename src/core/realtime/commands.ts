/** Commands of the realtime channel; each goes out as `socket.send({ cmd, data })`, and no answer comes to it. */
export enum WebsocketEventSend {
  TOURNAMENT_SUBSCRIBE = 'tournament_events_subscribe',
  TOURNAMENT_UNSUBSCRIBE = 'tournament_events_unsubscribe',
  JOIN_ROOM = 'join_room',
  LEAVE_ROOM = 'leave_room',
}
