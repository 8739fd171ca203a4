import { G } from '@/core/global/G';
import type { GameStartResponse } from '../records';
import { getInstalledMetaFile } from './folders';
import { readGames } from './metaFiles';

/** Returns the URL of an installed game on the local server, or an empty string if the game can't run there. */
export async function findPackagePage({ game_url, game }: GameStartResponse) {
  const { gid, display_operator, operator_ggi, operator, nogsgameid } = game;
  const provider = operator_ggi || operator;
  const base = `http://localhost:${G.staticServerPort}/${provider}`;
  // Games that get the whole URL expect that only the first `&amp;` is unescaped.
  const encodedUrl = encodeURIComponent(game_url.replace('&amp;', '&'));

  switch (display_operator) {
    case 'Evolution Gaming':
      return `${base}/${operator_ggi === 'eg_nt' ? gid : provider}/index.html?origin=${encodedUrl}`;
    case 'Netent':
      return `${base}/${gid}/index.html?origin=${encodedUrl}`;
    case 'Playngo': {
      const [address = '', query] = game_url.split('?');
      if (!query) return '';
      const launchQuery = `${decodeURIComponent(query)}&server=https://${new URL(address).host}`;
      return `${base}/gameloader/ContainerLauncher.html?${launchQuery.replaceAll('&amp;', '&')}`;
    }
    case 'Red Tiger':
      return `${base}/core/index.html?origin=${encodedUrl}`;
    case 'Pragmatic Play': {
      const installed = await readGames(getInstalledMetaFile(String(provider)));
      const { bundleName = '' } = installed[gid] ?? {};
      if (!bundleName) throw new Error(`No package of ${gid}`);
      // The launcher needs the name of the game's folder in place of the server's id.
      return `${base}/launcher.html?url=${nogsgameid ? encodedUrl.replace(nogsgameid, () => bundleName) : encodedUrl}`;
    }
    default:
      return '';
  }
}
