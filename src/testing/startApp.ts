import { startServer } from '@demo/server';
import { setApiUrl } from '@/core/global/apiUrl';
import { followRequests } from './requests';

/**
 * The app as it stands once a server is chosen: the real store with all workflows, on a local server of the test's own.
 * Modules keep the address for good, so call it once in a test file, before anything else loads the store.
 */
export async function startApp(options?: Parameters<typeof startServer>[0]) {
  const server = await startServer(options);
  const requests = followRequests();
  setApiUrl(server.address);
  await import('@/core/global/G');
  const { default: store } = await import('@/app/store');
  const { startFeatures } = await import('@/app/later');
  await startFeatures(await import('@/app/features'));
  const { startRealtime } = await import('@/core/realtime/socket');
  await startRealtime();
  const { API } = await import('@/app/api');
  return { server, store, API, requests };
}

export type StartedApp = Awaited<ReturnType<typeof startApp>>;
