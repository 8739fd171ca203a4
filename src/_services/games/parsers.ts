import { parseImage, removeUndefinedKeysHelper } from '@/core/media/mediaParseHelpers';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { BetLimits, CasinoGame, GamesForMain, LiveDealersGame, ServerGame, ServerGamesForMain } from './types';

/** These providers' games stand for the sportsbook. */
const SPORT_OPERATORS = ['sbt', 'spt'];

export function parseCasinoForSection(
  game: ServerGame,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
): CasinoGame {
  const size = layoutVersion === ELayoutVersion.B2B2 ? '384x384' : '384x448';
  const record = parseGame(game, size, mediaUrl);

  return removeUndefinedKeysHelper({
    ...record,
    real_url: SPORT_OPERATORS.includes(game.operator ?? '') ? sportUrl || '/sports' : record.real_url,
    is_iframe_allowed: game.is_iframe_allowed || false,
    jackpotID: game.jackpotID,
    demo: game.demo,
    multiplier: game.multiplier && Math.round(game.multiplier),
    'win-amount': game['win-amount'],
  });
}

export function parseLiveDealers(game: ServerGame, mediaUrl: string, layoutVersion: ELayoutVersion): LiveDealersGame {
  const smallSize = game.results === undefined ? '384x384' : '384x324';
  const size = layoutVersion === ELayoutVersion.B2B1 ? '584x512' : smallSize;

  return removeUndefinedKeysHelper({
    ...parseGame(game, size, mediaUrl),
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

/** The server gives the limits of live tables in whole units, the app keeps hundredths. */
export function parseBetLimits(limits: BetLimits = {}): BetLimits {
  return Object.fromEntries(
    Object.entries(limits).map(([currency, limit]) => [
      currency,
      { ...limit, min: limit.min * 100, max: limit.max * 100 },
    ]),
  );
}

export function parseGamesForMainSliders(
  answer: ServerGamesForMain,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
): GamesForMain {
  if (answer.casino) {
    return {
      casino: parseLists(answer.casino, (game) => parseCasinoForSection(game, mediaUrl, layoutVersion, sportUrl)),
    };
  }
  if (answer.livedealers) {
    return { livedealers: parseLists(answer.livedealers, (game) => parseLiveDealers(game, mediaUrl, layoutVersion)) };
  }
  throw new Error('The answer holds no section');
}

function parseLists<Game>(lists: Record<string, ServerGame[]>, parse: (game: ServerGame) => Game) {
  return Object.fromEntries(Object.entries(lists).map(([category, games]) => [category, games.map(parse)]));
}

/** What casino games and live tables have in common. */
function parseGame(game: ServerGame, size: string, mediaUrl: string) {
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
    tags: (game.tag_chips ?? []).map(({ text, color }) => ({ label: text, background: color })),
    thumbs_vertical_url: parseImage(game.game_vertical_image || game.game_image, size, mediaUrl),
    is_iframe_allowed: game.is_iframe_allowed,
    bet_cashback: game.bet_cashback,
    allowed_with_bonus: game.allowed_with_bonus,
    wager: game.wager,
    wager_list: game.wager_list,
    use_bet_coverage: game.use_bet_coverage,
  };
}
