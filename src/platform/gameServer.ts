import { Platform } from 'react-native';
import { logFailure } from '@/core/log';
import { toPath } from './archive';

export interface GameServer {
  isRunning: () => boolean;
  stop: () => Promise<void>;
}

export interface GameServerOptions {
  port: number;
  folder: string;
}

type StartGameServer = (options: GameServerOptions) => Promise<GameServer>;

/**
 * Starts a static file server, to which only this phone can connect. iOS only, since Android stores no games on the
 * phone.
 */
export const startGameServer: StartGameServer | undefined =
  Platform.OS === 'ios'
    ? async ({ port, folder }) => {
        const { default: Server, STATES } = await import('@dr.pogodin/react-native-static-server');
        // iOS closes the ports of apps in the background, so the server has to pause there.
        const server = new Server({ port, fileDir: toPath(folder), stopInBackground: true });
        server.start().catch(logFailure);
        return { isRunning: () => server.state === STATES.ACTIVE, stop: () => server.stop() };
      }
    : undefined;
