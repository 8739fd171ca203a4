import { address } from '@/core/http/address';
import type { ServerResponse } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { isWebUrl } from '@/platform/checkUrl';
import {
  NotAllowedPlayDemoException,
  NotAllowedWithBonusException,
  NotAllowedWithFreespinsException,
  NotAllowedWithGameCurrencyException,
} from './exceptions';
import { type GameStartError, gameStart, gameStartError, gamesContests, gamesTournaments } from './records';

interface GameCurrencies {
  /** Currency of the player's balance. */
  chosenCurrency?: string;
  /** Currency in which the game shows bets. */
  gameCurrency?: string;
}

interface GameStartRequest extends GameCurrencies {
  slug: string;
  isMobile?: boolean;
  demo?: boolean;
}

export class GameAPI extends ServerApi {
  async getTournamentsAndLeaderBoards(game_slugs: string[]) {
    return (await this.post('/jsapi/games-tournaments', { game_slugs }, gamesTournaments)).result;
  }

  async getContestsByGameSlugs(game_slugs: string[]) {
    return (await this.post('/jsapi/games-contests', { game_slugs }, gamesContests)).result;
  }

  /** Reads the raw response: `get` treats an `error_code` as a failure, but the game can start despite it. */
  async getGameDataByGameSlug({ chosenCurrency, gameCurrency, slug, isMobile, demo }: GameStartRequest) {
    const path = getStartPath(slug, Boolean(demo), Boolean(isMobile));
    const query = setSearchProps({ chosen_currency: chosenCurrency, game_currency: gameCurrency });
    const { data } = await this.service.getData<ServerResponse<object>>(`${path}?${query}`);

    if (typeof data?.error === 'string') throw createException(gameStartError(data), Boolean(demo));
    const start = gameStart(data);
    // Only demos may have an empty URL.
    const hasValidUrl = start.game_url ? isWebUrl(start.game_url) : demo && data && 'game_url' in data;
    if (!hasValidUrl) throw new Error('Invalid game URL');
    // On phones, demos only run in an iframe. The info page shows the game all the same.
    return demo && isMobile && !start.game.is_iframe_allowed ? { ...start, game_url: '' } : start;
  }

  /** Opens the game in the browser, for providers that don't allow iframes. */
  startInBrowser(slug: string, returnUrl: string, { chosenCurrency, gameCurrency }: GameCurrencies) {
    const query = new URLSearchParams({ returnUrl });
    if (chosenCurrency && gameCurrency) {
      query.set('chosen_currency', chosenCurrency);
      query.set('game_currency', gameCurrency);
    }
    return this.service.redirectToUrl(`${address`/jsapi/game/start_mobile/${slug}`}?${query}`);
  }
}

function getStartPath(slug: string, demo: boolean, isMobile: boolean) {
  if (isMobile)
    return demo ? address`/jsapi/mobile_demo_iframe_url/${slug}` : address`/jsapi/mobile_iframe_url/${slug}`;
  return demo ? address`/jsapi/game/start/demo/${slug}` : address`/jsapi/game/start/${slug}`;
}

const DEMO_ERRORS = ['Game not allowed for demo', 'game_not_found', 'aml_user_can_dep_and_play'];

function createException({ error, error_code, available_game_currencies }: GameStartError, demo: boolean) {
  if (error === 'not_allowed_with_bonus') return new NotAllowedWithBonusException();
  if (error === 'user_has_freegames') return new NotAllowedWithFreespinsException();
  // Handled like an unsuitable game currency: the app asks for another one.
  if (error === 'blacklisted_game') return new NotAllowedWithGameCurrencyException();
  if (error_code === 'INVALID_GAME_CURRENCY') return new NotAllowedWithGameCurrencyException(available_game_currencies);
  if (demo && DEMO_ERRORS.includes(error)) return new NotAllowedPlayDemoException();
  return new Error(error);
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Game: GameAPI;
  }
}
