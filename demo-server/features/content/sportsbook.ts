/*
 * Plays the part of a separate betting site: it hands the app a start record with a session token,
 * serves the renderer script, and takes bets posted with that token. The token leads back to the
 * player and wallet through seats. A slip is staked at once and waits in open until its match time
 * is up; a timer then draws the results, pays the winnings and reports to quests and rounds.
 */
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { SportData } from '@/_services/sport/records';
import type { Feature, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { SECOND } from '../../time';
import { playableIn } from '../gifts/playerGifts';
import { stakeOnSports } from '../gifts/sportsStakes';
import { questsOf } from '../promos/quests';
import { inWallet } from '../site/currencies';
import { sportsbookTexts } from './outsideTexts';

/**
 * Charged for each selection on a slip, before the conversion to the wallet's currency.
 */
const STAKE = 100;
const MATCH_TIME = 15 * SECOND;

const promos = [
  {
    id: 'derby',
    background: 'gradient-3',
    link: 'bt-path=/football',
    text: {
      en: 'Derby night: Port Marel – Eastwick Rovers',
      de: 'Derby-Nacht: Port Marel – Eastwick Rovers',
      es: 'Noche de derbi: Port Marel – Eastwick Rovers',
      'pt-br': 'Noite de dérbi: Port Marel – Eastwick Rovers',
      ja: 'ダービーナイト：Port Marel – Eastwick Rovers',
    },
  },
  {
    id: 'rules',
    background: 'gradient-7',
    link: '/bettingrules',
    text: {
      en: 'New to betting? Here is how it works',
      de: 'Neu beim Wetten? So geht es',
      es: '¿Nuevo en las apuestas? Así funciona',
      'pt-br': 'Novo nas apostas? Veja como funciona',
      ja: 'はじめての方へ：ベットの仕組み',
    },
  },
];

/** An outside sportsbook: how the app starts it, what it draws, and the bets. */
export const sportsbook: Feature = (demo) => {
  const { get, initData, outside, rounds, every } = demo;
  const seats = new Map<string, { player: Player; wallet: string }>();
  /** Bet slips whose matches aren't over. */
  const open = new Set<{ ends: number; settle(): void }>();

  initData(({ outsideAddress }) => ({ spt_renderer_js: `${outsideAddress}/sport/renderer.js` }));

  get('/jsapi/start/sbtech/', ({ player, currency: wallet, lang, query, outsideAddress }) => {
    // Without a player no seat is stored, so later bets are refused with a request to sign in.
    const token = player ? randomUUID() : '';
    if (player) seats.set(token, { player, wallet });
    return {
      lang,
      game_url: `${outsideAddress}/sport/`,
      brand_id: 'velmora',
      theme_name: `velmora-${query.theme}`,
      game_session: token,
    } satisfies SportData;
  });

  get('/jsapi/promo/get/sport_promos/', () => ({
    sport_promos: promos.map((promo) => ({
      ...promo,
      link_title: byLanguage(() => ''),
    })),
  }));

  // A replacer function keeps $ sequences in the JSON literal; in a plain string they would be
  // read as replacement patterns.
  const renderer = readFileSync(join(__dirname, 'outside', 'sportsbook.js'), 'utf8').replace("'{{texts}}'", () =>
    JSON.stringify(sportsbookTexts),
  );
  outside.get('/sport/renderer.js', (_, reply) => reply.type('text/javascript').send(renderer));

  outside.post('/sport/bets', ({ body }, reply) => {
    // The page around the renderer is the app's own, and has no origin in a browser.
    reply.header('Access-Control-Allow-Origin', '*');
    const form = new URLSearchParams(String(body));
    const seat = seats.get(form.get('token') ?? '');
    const odds = readOdds(form.get('bets'));
    if (!seat) return { error: 'Please sign in again' };
    const { player, wallet } = seat;
    if (!rounds.mayPlay(player)) return { error: 'Your play is paused' };

    const total = inWallet(odds.length * STAKE, wallet);
    if (playableIn(demo, player, wallet) < total) return { error: 'Your balance is too low' };
    // The whole slip is staked in one go; the returned function later receives the winnings, zero
    // included.
    const pay = stakeOnSports(demo, player, wallet, total);
    const quests = questsOf(demo);
    for (const odd of odds) {
      quests.placed(player, odd);
      rounds.notifySportBet({ player, odds: odd, stake: STAKE, isOver: false });
    }
    const settle = () => {
      // Each selection is drawn by itself with a chance of 0.95 / odd: odds of 2 win in 47.5% of
      // cases and pay 200 for a stake of 100, so 95 come back on average.
      const results = odds.map((odd) => ({ odd, isWon: Math.random() < 0.95 / odd }));
      const won = results.reduce((sum, { odd, isWon }) => sum + (isWon ? odd * STAKE : 0), 0);
      pay(inWallet(won, wallet));
      for (const { odd, isWon } of results) {
        quests.ended(player, odd, isWon);
        rounds.notifySportBet({ player, odds: odd, stake: STAKE, isOver: true });
      }
    };
    open.add({ ends: Date.now() + MATCH_TIME, settle });
    return {};
  });

  every(SECOND, () => {
    for (const slip of open) {
      if (slip.ends > Date.now()) continue;
      // Removed first, so that a settlement that throws isn't repeated on the next tick.
      open.delete(slip);
      slip.settle();
    }
  });
};

/**
 * Keeps numbers strictly between 1 and 100: [1.5, 1, "2", "x"] gives [1.5, 2], since NaN fails the
 * comparisons. A missing field counts as an empty list.
 */
function readOdds(text: string | null): number[] {
  const odds = JSON.parse(text ?? '[]');
  return Array.isArray(odds) ? odds.map(Number).filter((odd) => odd > 1 && odd < 100) : [];
}
