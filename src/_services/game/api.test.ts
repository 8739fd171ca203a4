import type { ServiceBase } from '@/core/http/ServiceBase';
import { ELayoutVersion } from '@/core/system-layout/types';
import { GameAPI } from './api';
import { parseGameDataByGameSlug } from './parsers';

const game_url = 'https://provider.example/game';

async function start(demo: boolean, fields: object) {
  const data = { game_url, game: { gid: 'neon', is_iframe_allowed: true }, ...fields };
  const api = new GameAPI({ getData: async () => ({ data }) } as unknown as ServiceBase);
  const response = await api.getGameDataByGameSlug({ slug: 'neon', isMobile: true, demo });
  return parseGameDataByGameSlug(response, 'https://media.example', ELayoutVersion.B2B1);
}

it('accepts an empty URL only for demos, and returns none for demos that forbid iframes', async () => {
  await expect(start(true, { game_url: '' })).resolves.toMatchObject({ gameUrl: '' });
  const game = { gid: 'neon', name: 'Neon', is_iframe_allowed: false };
  await expect(start(true, { game })).resolves.toMatchObject({ gameUrl: '', name: 'Neon' });
  await expect(start(false, { game_url: '' })).rejects.toThrow('Invalid game URL');
});

it.each([
  [{ rc_next: 600, next_reality_check: 300 }, 600_000],
  [{ rc_next: null, next_reality_check: 300 }, 0],
  [{ next_reality_check: 300 }, 300_000],
])('reads the time until the reality check from %j', async (fields, rcFirst) => {
  await expect(start(false, fields)).resolves.toMatchObject({ rcFirst });
});
