import type { Feature } from '@/core/feature';
import { GamesSearchAPI } from './api';

export const games = {
  api: { GamesSearch: GamesSearchAPI },
} satisfies Feature;
