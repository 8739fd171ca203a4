/*
 * Connects the tournaments, contests and lotteries of a demo to its routes, socket commands and
 * console situations. The handlers share the one set of objects that competitionsOf creates, so a
 * bet counted through play shows up in later contest and lottery records. Played rounds arrive
 * through a single subscription and go to all three kinds.
 */
import type { Demo, Feature } from '../../feature';
import { memoize } from '../../memoize';
import { openContests } from './contests';
import { openLotteries } from './lotteries';
import { competitionsTexts } from './texts';
import { openTournaments } from './tournaments';

/** The server's competitions, shared with other features. */
export const competitionsOf = memoize((demo: Demo) => ({
  tournaments: openTournaments(demo),
  contests: openContests(demo),
  lotteries: openLotteries(demo),
}));

/** Tournaments, contests and lotteries. Their results depend on the games that players play. */
export const competitions: Feature = (demo) => {
  const { get, post, command, players, rounds, situations, translate } = demo;
  // Goes through competitionsOf and not the open functions, because a second opening would keep
  // separate bets and start its own timers.
  const { tournaments, contests, lotteries } = competitionsOf(demo);
  translate(competitionsTexts);

  rounds.subscribe((played) => {
    // Each kind receives every round and decides for itself whether it counts. Contests, for
    // example, check the game and the state of their own round.
    for (const kind of [tournaments, contests, lotteries]) kind.play(played);
  });

  get('/jsapi/tournaments', (call) => ({ tournaments: tournaments.list(call) }));
  get('/jsapi/tournament-details/:slug/:date', (call) => ({
    tournament_details: tournaments.details(`${call.params.slug}/${call.params.date}`, call),
  }));
  post('/jsapi/tournament-leaderboards', (call) => {
    const { slug, page, leaderboard_type } = call.body;
    return tournaments.board(String(slug), leaderboard_type, page, call);
  });

  get('/jsapi/contests', (call) => ({ contests: contests.list(call) }));
  // record returns a list, so an unknown slug makes contest_details undefined.
  get('/jsapi/contest-details/:slug', (call) => ({ contest_details: contests.record(call.params.slug, call)[0] }));
  post('/jsapi/contest-leaderboards', (call) => contests.board(call.body.slug, call.body.page, call));

  get('/jsapi/lotteries', (call) => ({ lottery_rounds: lotteries.list(call) }));
  // Rebuilds the round's slug from the two path parts. The lottery is then found by the part
  // before the slash.
  get('/jsapi/lotteries-details/:slug/:date', (call) => ({
    lottery_round_details: lotteries.details(`${call.params.slug}/${call.params.date}`, call),
  }));
  get('/jsapi/lotteries-tickets/:slug/:date', (call) =>
    lotteries.tickets(`${call.params.slug}/${call.params.date}`, call),
  );
  // Needs no slug or player, since the board is the same simulated list for every lottery.
  post('/jsapi/lotteries-leaderboards', ({ body }) => lotteries.board(body.page));

  // The competitions of the games that are currently open.
  const byGame = <Found>(slugs: string[], find: (slug: string) => Found) => ({
    result: Object.fromEntries(slugs.map((slug) => [slug, find(slug)])),
  });
  // Without game_slugs in the body, the result is an empty object.
  post('/jsapi/games-tournaments', (call) =>
    byGame(call.body.game_slugs ?? [], (slug) => tournaments.ofGame(slug, call)),
  );
  post('/jsapi/games-contests', (call) => byGame(call.body.game_slugs ?? [], (slug) => contests.ofGame(slug, call)));

  // These events only go to subscribed connections.
  command('tournament_events_subscribe', ({ round_ids = [], events = [] }, _, socket) => {
    // Joins one room per pair of round and event type: two rounds and three types make six rooms.
    // Missing lists default to empty ones and join none.
    for (const id of round_ids) for (const { type } of events) socket.join(tournaments.room(id, type));
  });
  command('tournament_events_unsubscribe', ({ round_ids = [] }, _, socket) => {
    for (const id of round_ids) {
      // Event types in the message are not read, so unsubscribing from a round leaves the rooms of
      // all three types.
      for (const type of ['leaderboard', 'prize_fund', 'user_progress']) socket.leave(tournaments.room(id, type));
    }
  });

  situations('Competitions', [
    { title: 'The prize fund of the Midnight Race', event: 'change_prize_fund', data: tournaments.simulate.prizeFund },
    { title: 'Its leaderboard', event: 'tournament_update_leaderboard', data: tournaments.simulate.leaderboard },
    {
      title: 'The player wins three times there',
      event: 'tournament_update_progress_bar',
      // Uses the first demo player when the session has none, and gives no data when there are no
      // players at all.
      data: ({ player = players[0] }) => player && tournaments.simulate.winStreak(player),
    },
    {
      title: 'The player bets ten euros for Ten in a Row',
      event: 'change_contest_progress',
      // Each call adds to the bets that real play has stored, so repeated calls add up.
      data: ({ player = players[0] }) => player && contests.bet(player, 10),
    },
    {
      title: 'The player qualifies there',
      event: 'user_contest_qualified',
      // Passes the whole session on, because the contest's name in the event depends on its
      // language.
      data: (session) => {
        const { player = players[0] } = session;
        return player && contests.qualify(player, session);
      },
    },
    {
      title: 'One more ticket for the Friday Draw',
      event: 'lottery_tickets_updated',
      // The daily limit still applies. Once it is reached, the event has an empty tickets list.
      data: ({ player = players[0] }) => player && lotteries.addTicket(player),
    },
  ]);
};
