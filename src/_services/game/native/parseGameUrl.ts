import { Platform } from 'react-native';
import type { GameStartResponse } from '../records';
import { findPackagePage } from './packagePage';

/** Where the game's page is: at its provider's, or on an iPhone among the packages that the phone serves itself. */
export async function parseGameUrl(answer: GameStartResponse) {
  const { gid } = answer.game;
  if (Platform.OS !== 'ios') return { gameUrl: answer.game_url, gid };
  return { gameUrl: await findPackagePage(answer), gid };
}
