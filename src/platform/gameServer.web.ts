import type { GameServer, GameServerOptions } from './gameServer';

/** Absent: a page can't serve others. */
export const startGameServer = undefined as ((options: GameServerOptions) => Promise<GameServer>) | undefined;
