import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import type { Faults } from './faults';
import type { Demo } from './feature';
import type { Audience, Data, Session, Sessions } from './sessions';

export const realtimePath = '/stream';

/** The WebSocket channel: features send events, and the app sends commands. */
export class Realtime {
  private io: Server;
  private commands = new Map<string, Parameters<Demo['command']>[1]>();

  constructor(
    http: HttpServer,
    sessions: Sessions,
    faults: Faults,
    private format: Record<'read' | 'write', (data: unknown) => unknown>,
  ) {
    this.io = new Server(http, {
      path: realtimePath,
      serveClient: false,
      allowRequest: (_, callback) => callback(undefined, !faults.cutsConnections(realtimePath)),
    });
    faults.onAdd = () => {
      if (!faults.cutsConnections(realtimePath)) return;
      // Closed without a disconnect packet, as on a network failure, so that the app reconnects.
      for (const { client } of this.io.sockets.sockets.values()) client.conn.close(true);
    };
    this.io.on('connection', (socket) => {
      const session = sessions.ofSocket(socket.handshake.headers);
      socket.data.session = session;
      socket.on('message', (message) => this.handleCommand(socket, session, this.format.read(message)));
    });
  }

  command: Demo['command'] = (name, handler) => void this.commands.set(name, handler);

  emit(event: string, data?: Data, audience: Audience = {}) {
    const serialized = this.format.write(data);
    for (const socket of this.io.sockets.sockets.values()) {
      if (isRecipient(socket, audience)) socket.emit(event, serialized);
    }
  }

  /** Rooms with at least one member. Each socket's own room is left out. */
  rooms() {
    return [...this.io.sockets.adapter.rooms.keys()].filter((room) => !this.io.sockets.sockets.has(room));
  }

  /** Closes all connections like a stopped server, so that the app reconnects. */
  close() {
    this.io.engine.close();
  }

  private handleCommand(socket: Socket, session: Session, message: unknown) {
    const { cmd, data = {} } = (message ?? {}) as { cmd?: string; data?: Data };
    if (cmd === 'join_room') socket.join(String(data.room));
    else if (cmd === 'leave_room') socket.leave(String(data.room));
    else if (cmd) this.commands.get(cmd)?.(data, session, socket);
  }
}

function isRecipient(socket: Socket, { room, session, player }: Audience) {
  const socketSession: Session = socket.data.session;
  return (
    (!room || socket.rooms.has(room)) &&
    (!session || socketSession === session) &&
    (!player || socketSession.player === player)
  );
}
