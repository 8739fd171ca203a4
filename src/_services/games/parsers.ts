/*
 * Turns the server's games into the records that the store keeps. `parseGame` builds the fields
 * common to casino games and live tables, and the parsers of the two kinds add their own and drop
 * undefined values, so that merging a record does not erase stored fields. The other functions
 * apply these parsers to lists, to lists by category and to whole responses. A game's id is its
 * slug if it has one, and links and stored lists rely on that id.
 */
import { parseImage, removeUndefinedKeysHelper } from '@/core/media/mediaParseHelpers';
import type { ParserArguments } from '@/core/media/selectors';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { ServerGamesSearch } from './filters/records';
import type { BetLimits, ServerGame, ServerGamesBySection, ServerGamesForMain, TableChange } from './records';
import {
  type CasinoGame,
  EGameSections,
  type GamesBySection,
  type GamesForMain,
  type LiveDealersGame,
  type LiveDealersPromoGame,
  type LiveDealersUpdate,
} from './types';

/** Games of these providers are links to the sportsbook. */
export const isSportOperator = (operator = '') => ['sbt', 'spt'].includes(operator);

/**
 * Builds a casino game from the common fields. The later properties override those of `parseGame`:
 * a game of a sportsbook provider links to `sportUrl`, or to `/sports` if that is empty, instead
 * of to its own page.
 */
export function parseCasinoForSection(
  game: ServerGame,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
): CasinoGame {
  // Casino cards are square in B2B2 only; the other layouts use the taller picture.
  const size = layoutVersion === ELayoutVersion.B2B2 ? '384x384' : '384x448';
  const record = parseGame(game, size, mediaUrl);

  // `is_iframe_allowed` falls back to false and is therefore present in each record, while a
  // missing `multiplier` stays undefined and is dropped. The `&&` also lets a multiplier of 0
  // through, and 2.5 is rounded to 3.
  return removeUndefinedKeysHelper({
    ...record,
    real_url: isSportOperator(game.operator) ? sportUrl || '/sports' : record.real_url,
    is_iframe_allowed: game.is_iframe_allowed || false,
    jackpotID: game.jackpotID,
    demo: game.demo,
    multiplier: game.multiplier && Math.round(game.multiplier),
    'win-amount': game['win-amount'],
  });
}

/**
 * Builds a live table. Its picture size depends on the layout and on whether the server sent
 * results, so the same table can get different pictures from different responses.
 */
export function parseLiveDealers(game: ServerGame, mediaUrl: string, layoutVersion: ELayoutVersion): LiveDealersGame {
  // Compares with undefined instead of testing the length, because a table with an empty list of
  // results still counts as having live data.
  const hasLiveData = game.results !== undefined;
  // Live data is shown below a shorter picture.
  const smallSize = hasLiveData ? '384x324' : '384x384';
  // B2B1 uses one wide picture with or without live data. In the other layouts, a table with
  // results gets 384x324 and one without gets 384x384.
  const size = layoutVersion === ELayoutVersion.B2B1 ? '584x512' : smallSize;

  return removeUndefinedKeysHelper({
    ...parseGame(game, size, mediaUrl),
    ...parseServerId(game),
    results: game.results,
    betLimits: parseBetLimits(game.betLimits),
    dealer: game.dealer,
    freeSeats: game.freeSeats,
    players: game.players,
    online: game.online,
    table_lang: game.table_lang,
    wager_range: game.wager_range,
  });
}

/**
 * Builds a table for the promo list, with the wide picture in every layout. A video that the
 * server did not send becomes an empty string, so `video` has both of its keys in each record.
 */
export function parseLiveDealersPromo(game: ServerGame, mediaUrl: string): LiveDealersPromoGame {
  const { gid, name, names, thumbs_vertical_url, real_url, tags, operatorIcon } = parseGame(game, '584x512', mediaUrl);

  return removeUndefinedKeysHelper({
    gid,
    ...parseServerId(game),
    name,
    names,
    thumbs_vertical_url,
    real_url,
    video: {
      webm: game.video_webm ? mediaUrl + game.video_webm : '',
      mp4: game.video_mp4 ? mediaUrl + game.video_mp4 : '',
    },
    results: game.results,
    betLimits: parseBetLimits(game.betLimits),
    dealer: game.dealer,
    freeSeats: game.freeSeats,
    players: game.players,
    online: game.online,
    tags,
    new: game.new,
    order: game.order,
    is_iframe_allowed: game.is_iframe_allowed,
    icon: game.icon,
    table_lang: game.table_lang,
    operatorIcon,
    operator: game.operator,
  });
}

export const parseLiveDealersPromoAll = (games: ServerGame[], mediaUrl: string) =>
  games.map((game) => parseLiveDealersPromo(game, mediaUrl));

/**
 * Converts a live update, which carries changes instead of a full table. The slug is taken out and
 * used as id if present; otherwise the server's id remains, and the reducer maps it to the stored
 * slug. The limits are added only if sent, because `parseBetLimits` returns an empty object for
 * undefined, which would replace the stored limits.
 */
export function parseLiveDealersUpdate({ seo_slug, gid, betLimits, ...changes }: TableChange): LiveDealersUpdate {
  return {
    ...changes,
    ...(betLimits && { betLimits: parseBetLimits(betLimits) }),
    gid: seo_slug || gid,
  };
}

/** Converts limits from whole units to hundredths. */
export const parseBetLimits = (limits: BetLimits = {}): BetLimits =>
  Object.fromEntries(
    Object.entries(limits).map(([currency, limit]) => [
      currency,
      { ...limit, min: limit.min * 100, max: limit.max * 100 },
    ]),
  );

export const parseLiveDealersAll = (games: ServerGame[], mediaUrl: string, layoutVersion: ELayoutVersion) =>
  games.map((game) => parseLiveDealers(game, mediaUrl, layoutVersion));

export const parseCasinoGameForSection = (lists: ServerLists, ...values: ParserArguments) =>
  parseLists(lists, (game) => parseCasinoForSection(game, ...values));

/**
 * Parses live tables by category and renames one category on the way. If the lists also had a
 * category `all`, the later of the two entries would win, because both get the same key.
 */
export const parseLiveDealersForSection = (lists: ServerLists, mediaUrl: string, layoutVersion: ELayoutVersion) =>
  Object.fromEntries(
    Object.entries(lists).map(([category, games]) => [
      // The category "livedealers" contains all tables.
      category === EGameSections.LIVEDEALERS ? 'all' : category,
      parseLiveDealersAll(games, mediaUrl, layoutVersion),
    ]),
  );

interface SectionResponse {
  filtersGames: ServerGamesBySection;
  section: EGameSections;
  mediaUrl: string;
  sportUrl?: string;
  layoutVersion: ELayoutVersion;
}

/**
 * Picks the requested section from the response, together with the counts that belong to it.
 * Returns undefined if the response lacks that section, so callers need a fallback.
 */
export function parseGamesBySection({
  filtersGames: { count, casino, livedealers },
  section,
  mediaUrl,
  sportUrl,
  layoutVersion,
}: SectionResponse): GamesBySection | undefined {
  if (section === EGameSections.CASINO && casino) {
    return { count: count.casino, casino: parseCasinoGameForSection(casino, mediaUrl, layoutVersion, sportUrl) };
  }
  if (section === EGameSections.LIVEDEALERS && livedealers) {
    const parse = (game: ServerGame) => parseLiveDealers(game, mediaUrl, layoutVersion);
    return { count: count.livedealers, livedealers: parseLists(livedealers, parse) };
  }
}

/**
 * Parses the rows of a lobby. Casino rows take precedence, even if they are an empty object, and
 * the result has exactly one section, from which the reducer tells which lobby to fill. A response
 * without either section is an error.
 */
export function parseGamesForMainSliders(
  { casino, livedealers }: ServerGamesForMain,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
): GamesForMain {
  if (casino) return { casino: parseCasinoGameForSection(casino, mediaUrl, layoutVersion, sportUrl) };
  if (!livedealers) throw new Error('No section in the response');
  return { livedealers: parseLists(livedealers, (game) => parseLiveDealers(game, mediaUrl, layoutVersion)) };
}

/**
 * Everything that is not marked as a casino game is parsed as a live table, including a game
 * without a `section`.
 */
export const parseGameOfSection = (
  game: ServerGame,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
) =>
  game.section === EGameSections.CASINO
    ? parseCasinoForSection(game, mediaUrl, layoutVersion, sportUrl)
    : parseLiveDealers(game, mediaUrl, layoutVersion);

/** Here, a game without a `section` is a casino game, unlike in `parseGameOfSection`. */
export const parseGamesSearch = (
  games: ServerGame[],
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
) =>
  games.map((game) =>
    game.section === EGameSections.LIVEDEALERS
      ? parseLiveDealers(game, mediaUrl, layoutVersion)
      : parseCasinoForSection(game, mediaUrl, layoutVersion, sportUrl),
  );

/**
 * Parses a page of casino games and passes on the server's `count`, which may differ from the
 * number of games in the page.
 */
export const parseCasinoGamesContribution = ({ count, games }: ServerGamesSearch, ...values: ParserArguments) => ({
  count,
  games: games.map((game) => parseCasinoForSection(game, ...values)),
});

export const parseLiveDealerGamesContribution = (
  { count, games }: ServerGamesSearch,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
) => ({ count, games: parseLiveDealersAll(games, mediaUrl, layoutVersion) });

type ServerLists = Record<string, ServerGame[]>;

/**
 * Applies a parser to each game and keeps the categories and their order. `map` also passes the
 * index, so callers wrap parsers that take more arguments in a function of the game alone.
 */
function parseLists<Game>(lists: ServerLists, parse: (game: ServerGame) => Game) {
  return Object.fromEntries(Object.entries(lists).map(([category, games]) => [category, games.map(parse)]));
}

/** Keeps the server's id for live updates if the record is stored by its slug. */
const parseServerId = ({ seo_slug, gid }: ServerGame) => (seo_slug && seo_slug !== gid ? { server_gid: gid } : {});

/**
 * Falls back to the general image if the vertical one is missing or empty. Without either, the
 * test expects an `original` of ''.
 */
export const parseThumbsVerticalUrl = (game: ServerGame, size: string, mediaUrl: string) =>
  parseImage(game.game_vertical_image || game.game_image, size, mediaUrl);

export const parseTags = ({ tag_chips }: Pick<ServerGame, 'tag_chips'>) =>
  tag_chips.map(({ text, color }) => ({ label: text, background: color }));

/**
 * Builds the fields shared by casino games and live tables. Missing values stay undefined here, so
 * each parser has to remove them after adding its own fields.
 */
function parseGame(game: ServerGame, size: string, mediaUrl: string) {
  // An empty slug counts as missing. With the slug `dragon` and the server id 17, the id is
  // `dragon` and the link `/game/dragon`; with an empty slug they are `17` and `/game/17`.
  const gid = game.seo_slug || game.gid;

  return {
    gid,
    category: game.category,
    ext_id: game.ext_id,
    name: unescapeHtml(game.name),
    names: game.names,
    new: game.new,
    operator: game.operator,
    operatorIcon: game.icon && `${mediaUrl}/svg/${game.icon}`,
    real_url: `/game/${gid}`,
    section: game.section,
    tags: parseTags(game),
    thumbs_vertical_url: parseThumbsVerticalUrl(game, size, mediaUrl),
    is_iframe_allowed: game.is_iframe_allowed,
    bet_cashback: game.bet_cashback,
    allowed_with_bonus: game.allowed_with_bonus,
    wager: game.wager,
    wager_list: game.wager_list,
    use_bet_coverage: game.use_bet_coverage,
  };
}
