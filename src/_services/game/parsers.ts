/*
 * Converts server responses about games into the shapes that the store keeps. The start of a game
 * gives one flat object, while tournaments and contests arrive as lists by game slug and keep that
 * grouping. Media settings are passed in as arguments, so the parsers don't read the store.
 */
import { parseContest } from '@/_services/contests/parsers';
import { isSportOperator, parseTags } from '@/_services/games/parsers';
import type { GameData } from '@/_services/games/play';
import { parseLeadBoardByTournamentSlug, parseTournament } from '@/_services/tournaments/parsers';
import { parseImage, removeUndefinedKeysHelper } from '@/core/media/mediaParseHelpers';
import type { ParserArguments } from '@/core/media/selectors';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ELayoutVersion } from '@/core/system-layout/types';
import { parseGameUrl } from './native/parseGameUrl';
import type { GameStartResponse, GamesContests, GamesTournaments } from './records';

/** Converts the response to a game's start. Asynchronous, because on iOS the URL depends on installed files. */
export async function parseGameDataByGameSlug(
  response: GameStartResponse,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
): Promise<GameData> {
  const { game, game_session, ukgc_requirements, error_code } = response;
  // This `gid`, and not `game.gid` from the response, ends up in the result and in `real_url`.
  const { gameUrl, gid } = await parseGameUrl(response);
  // Applies to the vertical thumbnail alone: square in the B2B2 layout, taller than wide in the
  // others.
  const size = layoutVersion === ELayoutVersion.B2B2 ? '384x384' : '384x448';

  // Reality checks change from seconds to milliseconds, so 3600 becomes 3600000. `??` falls back
  // to the older name when the newer one is missing, but keeps a 0, which `||` would replace.
  return removeUndefinedKeysHelper({
    gameUrl,
    gid,
    allowedWithBonus: game.allowed_with_bonus,
    category: game.category,
    demo: game.demo,
    jackpotID: game.jackpotID,
    name: unescapeHtml(game.name),
    operator: game.operator ?? '',
    operator_ggi: game.operator_ggi,
    operatorIcon: game.icon && `${mediaUrl}/svg/${game.icon}`,
    // Older servers send only the second name.
    rcFirst: (response.rc_next ?? response.next_reality_check) * 1000,
    rcPeriod: (response.rc_interval ?? response.reality_check) * 1000,
    real_url: isSportOperator(game.operator) ? sportUrl || '/sports' : `/game/${gid}`,
    screenRatio: game.screen_ratio,
    section: game.section,
    session: game_session,
    subcategory: game.subcategory,
    tags: parseTags(game),
    thumbs_vertical_url: parseImage(game.game_vertical_image, size, mediaUrl),
    ukgc: ukgc_requirements,
    errorCode: error_code,
    background: parseImage(game.game_bg_image, '2560x1440', mediaUrl).original || undefined,
  });
}

/**
 * Each item stays an object, with the tournament next to its leaderboard and booster. The booster
 * is passed on as it came.
 */
export const parseTournamentsAndLeaderBoards = (result: GamesTournaments, ...values: ParserArguments) =>
  mapLists(result, ({ tournament, leaderboard, booster }) => ({
    booster,
    leaderboard: parseLeadBoardByTournamentSlug(leaderboard),
    tournament: parseTournament(tournament, ...values),
  }));

/**
 * Unlike tournaments, contests are taken out of their wrapper, so the reducer finds `slug`
 * directly on each item.
 */
export const parseContestsByGameSlugs = (result: GamesContests, ...values: ParserArguments) =>
  mapLists(result, ({ contest }) => parseContest(contest, ...values));

/**
 * Keeps each game's key and the order of its list, even an empty one: `{ neon: [a, b], race: [] }`
 * becomes `{ neon: [parse(a), parse(b)], race: [] }`. `map` also passes the index, so a parser
 * with an optional second parameter needs a wrapping function, as above.
 */
const mapLists = <From, To>(lists: Record<string, From[]>, parse: (item: From) => To): Record<string, To[]> =>
  Object.fromEntries(Object.entries(lists).map(([slug, list]) => [slug, list.map(parse)]));
