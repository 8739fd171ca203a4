export interface GameServer {
  isRunning: () => boolean;
  stop: () => Promise<void>;
}

interface GameServerOptions {
  port: number;
  /** The folder that it serves, to this phone alone. */
  folder: string;
}

/** Absent: this app is built without a server for game packages. */
export const startGameServer = undefined as ((options: GameServerOptions) => Promise<GameServer>) | undefined;
