import { Platform } from 'react-native';
import type { GameStartResponse } from '../records';
import { findPackagePage } from './packagePage';

/** Returns the URL of the game: on the provider's server, or on iOS on the local server. */
export async function parseGameUrl(response: GameStartResponse) {
  const { gid } = response.game;
  if (Platform.OS !== 'ios') return { gameUrl: response.game_url, gid };
  return { gameUrl: await findPackagePage(response), gid };
}
