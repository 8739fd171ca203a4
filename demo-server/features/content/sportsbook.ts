import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Feature, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { changeBalance } from '../player/changeBalance';
import { questsOf } from '../promos/quests';
import { exchange, inWallet } from '../site/currencies';
import { sportsbookTexts } from './outsideTexts';

const STAKE = 100;
const MATCH_TIME = 15_000;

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
  const { get, initData, outside, emit, rounds } = demo;
  const seats = new Map<string, Player>();

  initData(({ outsideAddress }) => ({ spt_renderer_js: `${outsideAddress}/sport/renderer.js` }));

  get('/jsapi/start/sbtech/', ({ player, lang, query, outsideAddress }) => {
    const token = player ? randomUUID() : '';
    if (player) seats.set(token, player);
    return {
      lang,
      game_url: `${outsideAddress}/sport/`,
      brand_id: 'velmora',
      theme_name: `velmora-${query.theme}`,
      game_session: token,
    };
  });

  get('/jsapi/promo/get/sport_promos/', () => ({
    sport_promos: promos.map((promo) => ({
      ...promo,
      link_title: byLanguage(() => ''),
    })),
  }));

  const renderer = readFileSync(join(__dirname, 'outside', 'sportsbook.js'), 'utf8').replace("'{{texts}}'", () =>
    JSON.stringify(sportsbookTexts),
  );
  outside.get('/sport/renderer.js', (_, reply) => reply.type('text/javascript').send(renderer));

  outside.post('/sport/bets', ({ body }, reply) => {
    // The page around the renderer is the app's own, and has no origin in a browser.
    reply.header('Access-Control-Allow-Origin', '*');
    const form = new URLSearchParams(String(body));
    const player = seats.get(form.get('token') ?? '');
    const odds = readOdds(form.get('bets'));
    if (!player) return { error: 'Please sign in again' };
    if (!rounds.mayPlay(player)) return { error: 'Your play is paused' };

    const { currency } = player.record;
    const pay = (euros: number) => {
      emit('balance', changeBalance(player, inWallet(euros, currency), currency), { player });
    };
    if (player.record.balance < exchange(odds.length * STAKE, 'EUR', currency))
      return { error: 'Your balance is too low' };
    pay(-odds.length * STAKE);
    const quests = questsOf(demo);
    for (const odd of odds) {
      quests.placed(player, odd);
      rounds.tellSport({ player, odds: odd, stake: STAKE });
    }
    setTimeout(() => {
      const results = odds.map((odd) => ({ odd, isWon: Math.random() < 0.95 / odd }));
      const won = results.reduce((sum, { odd, isWon }) => sum + (isWon ? odd * STAKE : 0), 0);
      if (won) pay(won);
      for (const { odd, isWon } of results) quests.ended(player, odd, isWon);
    }, MATCH_TIME).unref();
    return {};
  });
};

function readOdds(text: string | null): number[] {
  const odds = JSON.parse(text ?? '[]');
  return Array.isArray(odds) ? odds.map(Number).filter((odd) => odd > 1 && odd < 100) : [];
}
