/*
 * Holds the state of the games being played: the data and request status of each start by game
 * slug, the net position by session, and the tournaments and contests of each game. Of those last
 * two it stores slugs, not details. The handlers assign to `state` directly, which Redux Toolkit
 * turns into an immutable update.
 */
import { createReducer } from '@reduxjs/toolkit';
import { setContestsByGameSlugs } from '@/_services/contests/actions';
import { removeGameData, setGameDataByGameSlug } from '@/_services/games/play';
import { setTournamentsByGamesSlugs } from '@/_services/tournaments/actions';
import { wsUserBalance } from '@/_services/user/actions';
import { keepState } from '@/core/redux/reset';
import {
  clearGameBalanceBySession,
  clearGameDataByGameSlug,
  setGameAllowedCurrenciesAction,
  setGameBalanceBySession,
  setGameDataRequestStatus,
  setGameMode,
} from './actions';
import { gameState } from './types';

keepState('game', { onCurrencyOrLanguageChange: true });

export const gameReducers = createReducer(gameState, (builder) =>
  builder
    .addCase(setTournamentsByGamesSlugs, (state, { slugs: games, tournamentsData }) => {
      // Replaces the whole map, so games that weren't asked for lose their entry. A game without
      // tournaments gets an empty list: asking for `neon` and `race` when the response has just
      // `neon` gives `{ neon: ['race/1'], race: [] }`.
      state.gameTournaments = groupSlugsByGame(games, (game) =>
        (tournamentsData[game] ?? []).map(({ tournament }) => tournament.slug),
      );
    })
    .addCase(setContestsByGameSlugs, (state, { slugs: games, contests }) => {
      state.gameContests = groupSlugsByGame(games, (game) => (contests[game] ?? []).map(({ slug }) => slug));
    })
    .addCase(setGameDataByGameSlug, (state, { slug, data }) => {
      state.gameData[slug] = data;
    })
    .addCase(setGameDataRequestStatus, (state, { slug, status }) => {
      state.gameDataStatus[slug] = status;
    })
    // Removes the data of the last start. The status stays, since it already belongs to the next start.
    .addCase(clearGameDataByGameSlug, (state, { slug }) => {
      delete state.gameData[slug];
    })
    .addCase(removeGameData, (state) => {
      // Affects all games at once, and unlike the case above it also drops the statuses.
      state.gameData = {};
      state.gameDataStatus = {};
    })
    // Starts to track the net position of a session. Realtime events contain its later values.
    .addCase(setGameBalanceBySession, (state, { sessionId }) => {
      state.balanceBySession[sessionId] = { netPosition: 0 };
    })
    .addCase(wsUserBalance, (state, { data }) => {
      // Events don't create entries. One for a session that isn't tracked, or is already cleared,
      // changes nothing.
      const session = state.balanceBySession[data.game_session ?? ''];
      // An event may lack the net position, and then the last one stays. With `??`, a 0 still
      // counts as a value: after -5, an event with 0 stores 0, and one without the field leaves
      // -5.
      if (session) session.netPosition = data.net_position ?? session.netPosition;
    })
    .addCase(clearGameBalanceBySession, (state, { session }) => {
      delete state.balanceBySession[session];
    })
    .addCase(setGameMode, (state, { gameMode }) => {
      state.multiGamesMode = gameMode;
    })
    .addCase(setGameAllowedCurrenciesAction, (state, { currencies }) => {
      state.allowedCurrencies = currencies;
    }),
);

/**
 * Builds one entry per requested game, and a slug that occurs twice still gives a single key.
 */
const groupSlugsByGame = (games: string[], getSlugs: (game: string) => string[]) =>
  Object.fromEntries(games.map((game) => [game, getSlugs(game)]));
