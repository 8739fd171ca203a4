/*
 * Runs the sport quests of a demo: bets reported through placed and ended go to advance, which
 * updates the counts, emits progress events and pays prizes, while a GET route lists the open
 * quests. Progress is stored by player and quest together with the end of its round. When that end
 * changes, standingOf starts a new count, so no timer has to reset anything. A gift's quest gets
 * its end from begin and stays closed until then.
 */
import type { ServerSportQuest } from '@/_services/promotions/records';
import type { Demo, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { memoize } from '../../memoize';
import { playerOf } from '../../sessions';
import { DAY, HOUR } from '../../time';
import { formatPrize, inGameCurrency } from '../competitions/money';
import { payPrize } from '../competitions/prizes';
import { currentRound } from '../competitions/rounds';
import { playerGifts } from '../gifts/playerGifts';

/**
 * The fixed definition of a quest, shared by all players. The object itself is the key to a
 * player's progress, so it must not be copied between reading and updating a standing.
 */
interface Quest {
  /**
   * Also names the quest in progress events and identifies its rounds for currentRound.
   */
  id: string;
  picture: string;
  background: string;
  title: Record<string, string>;
  description: Record<string, string>;
  /** In euros. */
  prize: number;
  /** The reward in words. Default: the amount only. */
  reward?: Record<string, string>;
  /** Minimum odds. */
  odds: number;
  /** Duration, after which the quest restarts. */
  hours: number;
  /** Number of bets required. */
  total: number;
  /** Initial progress of players with a history. */
  atStart: number;
  /** Counts consecutive wins instead of bets. */
  needsWins?: boolean;
  /** Only available through a gift, and ends with it. */
  isGift?: boolean;
}

/**
 * The order matters where ranks are equal, because the sort in the route is stable. The gift quest
 * can have 0 hours, since endOf returns the gift's end before it looks at the duration.
 */
const quests: Quest[] = [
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
    prize: 10,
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
      en: '<p>Three bets at odds of 2 or more before the time is up.</p>',
      de: '<p>Drei Wetten mit einer Quote ab 2, bevor die Zeit um ist.</p>',
      es: '<p>Tres apuestas con cuota desde 2 antes de que acabe el tiempo.</p>',
      'pt-br': '<p>Três apostas com odds a partir de 2 antes que o tempo acabe.</p>',
      ja: '<p>制限時間内にオッズ2以上で3回ベット。</p>',
    },
    prize: 5,
    reward: {
      en: '{{prize}} for your next evening of tennis',
      de: '{{prize}} für deinen nächsten Tennisabend',
      es: '{{prize}} para tu próxima noche de tenis',
      'pt-br': '{{prize}} para a sua próxima noite de tênis',
      ja: '次のテニス観戦に使える{{prize}}',
    },
    odds: 2,
    hours: 5,
    total: 3,
    atStart: 0,
  },
  {
    id: 'three-in-a-row',
    picture: 'promo-match-point.webp',
    background: 'gradient-7',
    title: {
      en: 'Three in a row',
      de: 'Drei in Folge',
      es: 'Tres seguidas',
      'pt-br': 'Três seguidas',
      ja: '3連勝',
    },
    description: {
      en: '<p>Win three bets in a row at odds of 1.5 or more. A lost one begins the count anew.</p>',
      de: '<p>Gewinne drei Wetten in Folge mit einer Quote ab 1,5. Eine verlorene lässt dich neu beginnen.</p>',
      es: '<p>Gana tres apuestas seguidas con cuota desde 1,5. Si pierdes una, empiezas de nuevo.</p>',
      'pt-br': '<p>Ganhe três apostas seguidas com odds a partir de 1,5. Se perder uma, a contagem recomeça.</p>',
      ja: '<p>オッズ1.5以上のベットで3連勝。負けるとカウントは最初からです。</p>',
    },
    prize: 10,
    odds: 1.5,
    hours: 0,
    total: 3,
    atStart: 0,
    needsWins: true,
    isGift: true,
  },
];

/** Sport quests: players win a prize by placing or winning sports bets. */
export const questsOf = memoize((demo: Demo) => {
  const { get, emit, stateOf, situations, players } = demo;
  // The common starting point for the rounds of all quests, set once per demo because questsOf is
  // memoized.
  const begins = Date.now();
  /** End of the quest from a gift. */
  const giftOf = stateOf((_: Player) => ({ ends: 0 }));
  /** End of a quest's current round, or of the gift it belongs to. */
  const endOf = ({ id, isGift, hours }: Quest, player?: Player) =>
    isGift ? ((player && giftOf(player).ends) ?? 0) : currentRound({ id, length: hours * HOUR, begins }).end;

  /** Progress by quest. `ends` identifies the round. */
  const standingsOf = stateOf((_: Player) => new Map<Quest, { ends: number; count: number }>());
  // Returns the stored object itself, so advance can change its count in place. If the stored end
  // differs from the current one, a new standing replaces the old.
  const standingOf = (quest: Quest, player: Player) => {
    const standings = standingsOf(player);
    const ends = endOf(quest, player);
    const last = standings.get(quest);
    if (last?.ends === ends) return last;
    // Only a player's very first standing can start above 0: with a past, derby-quest begins at 2
    // of 5, but its next round begins at 0, because an earlier standing exists by then.
    const standing = { ends, count: !last && player.hasPast ? quest.atStart : 0 };
    standings.set(quest, standing);
    return standing;
  };

  /** The app shows only the first quest beside the sportsbook: a gift's quest, if any, and finished ones last. */
  const rankOf = (quest: Quest, player?: Player) =>
    player && standingOf(quest, player).count === quest.total ? 2 : Number(!quest.isGift);

  // The filter hides a gift's quest from guests and from players without a running gift, whose end
  // is 0. It also creates a new array, so sorting leaves the shared list alone. Ranks are 0 for a
  // gift's quest, 1 for others and 2 for finished ones, which stay listed until their round ends.
  get('/jsapi/quests', ({ player }) => ({
    sport_quests: quests
      .filter((quest) => endOf(quest, player) > Date.now())
      .sort((one, other) => rankOf(one, player) - rankOf(other, player))
      .map((quest) => ({
        id: quest.id,
        title: quest.title,
        description: quest.description,
        background: quest.background,
        promo_type: 'sport_quest' as ServerSportQuest['promo_type'],
        image_id: byLanguage(() => quest.picture),
        reward: byLanguage((lang) =>
          (quest.reward?.[lang] ?? '{{prize}}').replace('{{prize}}', formatPrize({ player, lang }, quest.prize)),
        ),
        min_bet: inGameCurrency(player, 1),
        min_coefficient: quest.odds,
        counter: endOf(quest, player),
        progress: { current: player ? standingOf(quest, player).count : 0, total: quest.total },
      })) satisfies ServerSportQuest[],
  }));

  /** Updates the progress of all matching quests, and returns the data of their events. */
  function advance(player: Player, odds: number, byWins: boolean, next: (count: number) => number) {
    // Quests that count bets and quests that count wins never advance together. A placed bet at
    // odds of 1.6 moves derby-quest (1.5) but not match-point (2). Finished quests are left out,
    // so a round can't pay its prize twice, and a later loss can't undo it.
    const open = quests.filter(
      (quest) =>
        Boolean(quest.needsWins) === byWins &&
        odds >= quest.odds &&
        endOf(quest, player) > Date.now() &&
        standingOf(quest, player).count < quest.total,
    );
    return open.map((quest) => {
      const { id, total, prize, title, isGift } = quest;
      const standing = standingOf(quest, player);
      const current = next(standing.count);
      // Stored before the event and the prize, so anything that reads the standing from there on
      // sees the new count.
      standing.count = current;
      const event = { id, progress: { current, total } };
      emit('sport_quest_update_progress_bar', event, { player });
      // Equality is enough, because the count was below the total and next adds at most 1. Going
      // from 4 to 5 finishes derby-quest and pays its 10 euros.
      if (current === total) {
        payPrize(demo, player, prize, title);
        if (isGift) removeGift(player);
      }
      return event;
    });
  }

  function removeGift(player: Player) {
    const gifts = playerGifts(demo)(player);
    // Drops all activated sport quest gifts, but keeps those still waiting to be activated and
    // gifts of other types.
    gifts.list = gifts.list.filter(({ offer, isActivated }) => !(offer.type === 'sport_quest' && isActivated));
    emit('user_gifts_updated', {}, { player });
  }

  /** Starts the quest of an activated gift. */
  function begin(player: Player, giftEnds: number) {
    // A new end makes standingOf begin a fresh count, even if an earlier gift's quest was still
    // running. It is set before the event, so a request that follows the event finds the quest
    // open.
    giftOf(player).ends = giftEnds;
    emit('user_sport_quest_present_activated', undefined, { player });
  }

  // For quests that count bets: the bet counts when it is placed, whatever its result.
  const placed = (player: Player, odds: number) => advance(player, odds, false, (count) => count + 1);

  situations('Competitions', [
    {
      title: 'A bet for the sport quests',
      event: 'sport_quest_update_progress_bar',
      // Odds of 2 are enough for both quests that count bets, so the last event is match-point's
      // while that is open. The result is undefined without a player or an open quest.
      data: ({ player = players[0] }) => player && placed(player, 2).at(-1),
    },
    {
      title: 'A sport quest from a gift',
      event: 'user_sport_quest_present_activated',
      isSent: true,
      // The gift lasts a day from now. The event comes from begin itself.
      run: (session) => begin(playerOf(session), Date.now() + DAY),
    },
  ]);
  return {
    placed,
    // For quests that count wins in a row: a win takes 1 to 2, a loss takes 2 back to 0. Both emit
    // the progress.
    ended: (player: Player, odds: number, isWon: boolean) =>
      advance(player, odds, true, (count) => (isWon ? count + 1 : 0)),
    begin,
  };
});
