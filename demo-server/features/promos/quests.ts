import type { ServerSportQuest } from '@/_services/promotions/parsers';
import type { Demo, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { oncePer } from '../../oncePer';
import { HOUR } from '../../time';
import { gameMoney } from '../competitions/money';

const quests = [
  {
    id: 'derby-quest',
    picture: 'promo-derby.webp',
    background: 'gradient-3',
    title: {
      en: 'Derby week',
      de: 'Derby-Woche',
      es: 'Semana del derbi',
      'pt-br': 'Semana do dérbi',
      ja: 'ダービーウィーク',
    },
    description: {
      en: '<p>Place five bets before the final whistle. Each of them counts, won or lost.</p><ul><li>Single bets only</li><li>Odds of 1.5 or more</li></ul>',
      de: '<p>Platziere fünf Wetten vor dem Schlusspfiff. Jede zählt, gewonnen oder verloren.</p><ul><li>Nur Einzelwetten</li><li>Quote ab 1,5</li></ul>',
      es: '<p>Haz cinco apuestas antes del pitido final. Todas cuentan, ganes o pierdas.</p><ul><li>Solo apuestas simples</li><li>Cuota desde 1,5</li></ul>',
      'pt-br':
        '<p>Faça cinco apostas antes do apito final. Todas contam, ganhando ou perdendo.</p><ul><li>Só apostas simples</li><li>Odds a partir de 1,5</li></ul>',
      ja: '<p>試合終了までに5回ベット。勝敗にかかわらずカウントされます。</p><ul><li>シングルベットのみ</li><li>オッズ1.5以上</li></ul>',
    },
    reward: {
      en: '€10 free bet',
      de: '10\u00a0€ Gratiswette',
      es: 'Apuesta gratis de 10\u00a0€',
      'pt-br': 'Aposta grátis de €\u00a010',
      ja: '€10フリーベット',
    },
    odds: 1.5,
    hours: 46,
    total: 5,
    atStart: 2,
  },
  {
    id: 'match-point',
    picture: 'promo-match-point.webp',
    background: 'gradient-5',
    title: { en: 'Match point', de: 'Matchball', es: 'Bola de partido', 'pt-br': 'Match point', ja: 'マッチポイント' },
    description: {
      en: '<p>Three bets at odds of 2 or more, all of them today.</p>',
      de: '<p>Drei Wetten mit einer Quote ab 2, alle heute.</p>',
      es: '<p>Tres apuestas con cuota desde 2, todas hoy.</p>',
      'pt-br': '<p>Três apostas com odds a partir de 2, todas hoje.</p>',
      ja: '<p>本日中にオッズ2以上で3回ベット。</p>',
    },
    reward: {
      en: '100 chips',
      de: '100 Chips',
      es: '100 fichas',
      'pt-br': '100 fichas',
      ja: '100チップ',
    },
    odds: 2,
    hours: 5,
    total: 3,
    atStart: 0,
  },
];

/** Quests for bets on sports: `questsOf(demo).count(player, odds)` counts one. */
export const questsOf = oncePer(({ get, emit, stateOf, situations, players }: Demo) => {
  const since = Date.now();
  /** Whoever is new here has yet to bet. */
  const countsOf = stateOf(
    ({ hasPast }: Player) => new Map(quests.map(({ id, atStart }) => [id, hasPast ? atStart : 0])),
  );

  get('/jsapi/quests', ({ player }) => ({
    sport_quests: quests.map(({ id, picture, odds, hours, total, atStart: _, ...texts }) => ({
      ...texts,
      id,
      promo_type: 'sport_quest' as ServerSportQuest['promo_type'],
      image_id: byLanguage(() => picture),
      min_bet: gameMoney(player, 1),
      min_coefficient: odds,
      counter: since + hours * HOUR,
      progress: { current: (player && countsOf(player).get(id)) ?? 0, total },
    })) satisfies ServerSportQuest[],
  }));

  /** One more bet; gives what the player hears of each quest for which it counts. */
  function count(player: Player, odds: number) {
    const counts = countsOf(player);
    const moving = quests.filter((quest) => odds >= quest.odds && (counts.get(quest.id) ?? 0) < quest.total);
    return moving.map(({ id, total }) => {
      const current = (counts.get(id) ?? 0) + 1;
      counts.set(id, current);
      const news = { id, progress: { current, total } };
      emit('sport_quest_update_progress_bar', news, { player });
      return news;
    });
  }

  situations('Competitions', [
    {
      title: 'A bet for the sport quests',
      event: 'sport_quest_update_progress_bar',
      data: ({ player = players[0] }) => player && count(player, 2).at(-1),
    },
    { title: 'A sport quest from a gift', event: 'user_sport_quest_present_activated' },
  ]);
  return { count };
});
