/*
 * Checks how server records become the app's records of games. Test data first goes through the
 * `serverGame` reader, which fills in defaults, so a case names just the fields that matter to it.
 * The cases cover ids, links, limits and tags, the removal of missing fields and the picture sizes
 * of the layouts.
 */
import { ELayoutVersion } from '@/core/system-layout/types';
import { parseCasinoForSection, parseLiveDealers } from './parsers';
import { serverGame } from './records';

const MEDIA = 'https://media.test';
const { B2B1, B2B2, B2C1 } = ELayoutVersion;

describe('a casino game', () => {
  // Spreads the case after the default `gid`, so that a case can replace any field, including the
  // id.
  const parse = (game: object, version = B2B1, sportUrl?: string) =>
    parseCasinoForSection(serverGame({ gid: '17', ...game }), MEDIA, version, sportUrl);

  it.each([
    ['uses its slug as id', { seo_slug: 'dragon' }, { gid: 'dragon', real_url: '/game/dragon' }],
    ['uses the server id without a slug', { seo_slug: '' }, { gid: '17', real_url: '/game/17' }],
    ['has its name decoded once', { name: 'Fish &amp;amp; Chips' }, { name: 'Fish &amp; Chips' }],
    ['rounds the best win', { multiplier: 2.5 }, { multiplier: 3 }],
    ['keeps a best win of 0', { multiplier: 0 }, { multiplier: 0 }],
    ['of the sportsbook leads to sports', { operator: 'spt' }, { real_url: '/sports' }],
    ['has the URL of the provider icon', { icon: 'north.svg' }, { operatorIcon: `${MEDIA}/svg/north.svg` }],
    ['can have no picture', {}, { thumbs_vertical_url: { original: '' } }],
    [
      'converts its chips to tags',
      { tag_chips: [{ text: 'New', color: 'x' }] },
      { tags: [{ label: 'New', background: 'x' }] },
    ],
  ])('%s', (_, game, expected) => {
    expect(parse(game)).toMatchObject(expected);
  });

  it('links to the sportsbook in the init data', () => {
    expect(parse({ operator: 'sbt' }, B2B1, '/sport').real_url).toBe('/sport');
  });

  // The `wager` of 0 must survive while the `names` of null must not: only undefined values are
  // dropped after reading.
  it('omits fields that the server did not send, so that merging keeps the stored ones', () => {
    expect(Object.keys(parse({ wager: 0, names: null })).sort()).toEqual(
      ['gid', 'is_iframe_allowed', 'name', 'real_url', 'tags', 'thumbs_vertical_url', 'wager'].sort(),
    );
  });
});

it('converts the limits of a live table to hundredths', () => {
  // USD lacks a minimum, which becomes 0, and has its maximum as text, which is read as the number
  // 20. GBP lacks the required maximum, so the whole entry disappears.
  const betLimits = { EUR: { min: 0.5, max: 100 }, USD: { max: '20' }, GBP: { min: 1 } };
  const table = parseLiveDealers(serverGame({ gid: 'salon', betLimits }), MEDIA, B2B1);
  expect(table.betLimits).toEqual({ EUR: { min: 50, max: 10_000 }, USD: { min: 0, max: 2000 } });
});

// The columns are the layout, then the sizes for a casino game, a live table with results and one
// without.
it.each([
  [B2B1, '384x448', '584x512', '584x512'],
  [B2B2, '384x384', '384x324', '384x384'],
  [B2C1, '384x448', '384x324', '384x384'],
])('uses the picture sizes of the %s cards', (version, casino, withResults, withoutResults) => {
  const game = serverGame({ gid: '17', game_vertical_image: 'cover.png' });
  // An empty list of results already counts as live data, so the second record gets the size for
  // tables with results.
  const pictures = [
    parseCasinoForSection(game, MEDIA, version),
    parseLiveDealers({ ...game, results: [] }, MEDIA, version),
    parseLiveDealers(game, MEDIA, version),
  ].map(({ thumbs_vertical_url }) => thumbs_vertical_url.original);

  expect(pictures).toEqual(
    [casino, withResults, withoutResults].map((size) => `${MEDIA}/media/n_thumbs/${size}/cover.png`),
  );
});
