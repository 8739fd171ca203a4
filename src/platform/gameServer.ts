import { Platform } from 'react-native';
import { logFailure } from '@/core/log';
import { toPath } from './archive';

export interface GameServer {
  isRunning: () => boolean;
  stop: () => Promise<void>;
}

export interface GameServerOptions {
  port: number;
  /** The folder that it serves, to this phone alone. */
  folder: string;
}

type StartGameServer = (options: GameServerOptions) => Promise<GameServer>;

/** Answers before the server runs. Absent on Android, whose app carries no server: it keeps no games on the phone. */
export const startGameServer: StartGameServer | undefined =
  Platform.OS === 'ios'
    ? async ({ port, folder }) => {
        const { default: Server, STATES } = await import('@dr.pogodin/react-native-static-server');
        // iOS closes the ports of an app that rests; so it pauses there, and runs again with the app.
        const server = new Server({ port, fileDir: toPath(folder), stopInBackground: true });
        server.start().catch(logFailure);
        return { isRunning: () => server.state === STATES.ACTIVE, stop: () => server.stop() };
      }
    : undefined;
