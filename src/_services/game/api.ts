import { address } from '@/core/http/address';
import type { Answer } from '@/core/http/answer';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { isPageAddress } from '@/platform/checkAddress';
import {
  NotAllowedPlayDemoException,
  NotAllowedWithBonusException,
  NotAllowedWithFreespinsException,
  NotAllowedWithGameCurrencyException,
} from './exceptions';
import { type GameStartRefusal, gameRefusal, gameStart, gamesContests, gamesTournaments } from './records';

interface GameCurrencies {
  /** The currency that pays, and the one in which bets count. */
  chosenCurrency?: string;
  gameCurrency?: string;
}

interface GameStart extends GameCurrencies {
  slug: string;
  isMobile?: boolean;
  demo?: boolean;
}

export class Game extends ServerApi {
  async getTournamentsAndLeaderBoards(game_slugs: string[]) {
    return (await this.post('/jsapi/games-tournaments', { game_slugs }, gamesTournaments)).result;
  }

  async getContestsByGameSlugs(game_slugs: string[]) {
    return (await this.post('/jsapi/games-contests', { game_slugs }, gamesContests)).result;
  }

  /** A game that starts can carry an `error_code` all the same; so its answer is judged here. */
  async getGameDataByGameSlug({ chosenCurrency, gameCurrency, slug, isMobile, demo }: GameStart) {
    const path = pathOf(slug, Boolean(demo), Boolean(isMobile));
    const query = setSearchProps({ chosen_currency: chosenCurrency, game_currency: gameCurrency });
    const { data } = await this.service.getData<Answer<object>>(`${path}?${query}`);

    if (typeof data?.error === 'string') throw refusalOf(gameRefusal(data), Boolean(demo));
    const start = gameStart(data);
    if (!isPageAddress(start.game_url)) throw new Error('The address is no page');
    if (demo && isMobile && !start.game.is_iframe_allowed) throw new NotAllowedPlayDemoException();
    return start;
  }

  /** For games whose provider allows no frame. */
  startInBrowser(slug: string, returnUrl: string, { chosenCurrency, gameCurrency }: GameCurrencies) {
    const currencies = chosenCurrency &&
      gameCurrency && { chosen_currency: chosenCurrency, game_currency: gameCurrency };
    const query = new URLSearchParams({ returnUrl, ...currencies });
    return this.service.redirectToUrl(`${address`/jsapi/game/start_mobile/${slug}`}?${query}`);
  }
}

export { Game as GameAPI };

function pathOf(slug: string, demo: boolean, isMobile: boolean) {
  if (isMobile)
    return demo ? address`/jsapi/mobile_demo_iframe_url/${slug}` : address`/jsapi/mobile_iframe_url/${slug}`;
  return demo ? address`/jsapi/game/start/demo/${slug}` : address`/jsapi/game/start/${slug}`;
}

const noDemo = ['Game not allowed for demo', 'game_not_found', 'aml_user_can_dep_and_play'];

function refusalOf({ error, error_code, available_game_currencies }: GameStartRefusal, demo: boolean) {
  if (error === 'not_allowed_with_bonus') return new NotAllowedWithBonusException();
  if (error === 'user_has_freegames') return new NotAllowedWithFreespinsException();
  if (error === 'blacklisted_game') return new NotAllowedWithGameCurrencyException();
  if (error_code === 'INVALID_GAME_CURRENCY') return new NotAllowedWithGameCurrencyException(available_game_currencies);
  if (demo && noDemo.includes(error)) return new NotAllowedPlayDemoException();
  return new Error(error);
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Game: Game;
  }
}
