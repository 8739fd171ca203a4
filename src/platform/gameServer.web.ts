import type { GameServer, GameServerOptions } from './gameServer';

/** Undefined: a web page can't run a server. */
export const startGameServer = undefined as ((options: GameServerOptions) => Promise<GameServer>) | undefined;
