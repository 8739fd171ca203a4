import { startServer } from '@demo/server';
import { setApiUrl } from '@/core/global/apiUrl';
import { followRequests } from './requests';

/**
 * Starts the real store with all sagas against a new local server. Modules store the server's URL, so call this
 * once in a test file, before the store is imported.
 */
export async function startApp(options?: Parameters<typeof startServer>[0]) {
  const server = await startServer(options);
  const requests = followRequests();
  setApiUrl(server.address);
  const { default: store } = await import('@/app/store');
  const { startFeatures } = await import('@/app/loadAfterStart');
  await startFeatures(await import('@/app/features'));
  const { startRealtime } = await import('@/core/realtime/socket');
  await startRealtime();
  const { API } = await import('@/app/api');
  return { server, store, API, requests };
}

export type StartedApp = Awaited<ReturnType<typeof startApp>>;
