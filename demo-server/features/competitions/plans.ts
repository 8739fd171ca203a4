/*
 * Describes the demo's tournaments, contests and lotteries as plain data, together with the types
 * that each kind needs. The plans extend Series, so the functions in rounds.ts can derive rounds
 * from `begins` and `length` alone, and neither rounds nor results are stored here. The three
 * exported functions build new arrays on each call, and some plans take `begins` from the clock at
 * that moment. A caller should therefore call once and keep the array, as openTournaments does: a
 * later call would move the short rounds and, with them, their slugs.
 */
import { byLanguage } from '../../languages';
import { DAY, HOUR, MINUTE } from '../../time';
import type { Series } from './rounds';

/**
 * All five languages are required keys, so a plan that lacks a translation doesn't compile. Code
 * that looks up some other language code still has to cope with a missing entry, as notifyPayment
 * does with an empty string.
 */
type Texts = Record<'en' | 'de' | 'es' | 'pt-br' | 'ja', string>;

/** Fields of all kinds of competitions. */
interface Competition extends Series {
  /**
   * Plain text, unlike `rules`. Tournaments also pass it to payPrize, which hands it to the award
   * and inserts it into the notification in the matching language.
   */
  name: Texts;
  /**
   * HTML. The texts spell out numbers that are also fields, such as fifty winners, the €2 of a
   * contest round or the price of a ticket, and nothing derives one from the other. So a change to
   * `winners`, `rounds`, `target`, `length` or `ticketPrice` may have to be repeated in five
   * languages. For a tournament with `isFixed`, recordOf appends a table of prizes to each text,
   * so the tags must be closed here.
   */
  rules: Texts;
  /**
   * The name of a gradient rather than a colour or a file. Tournaments pass it on to the app
   * unchanged.
   */
  background: string;
  /**
   * File name by language, built with the `picture` helper below. Tournaments send this record
   * twice, as `image_id` and as `image_icon_id`, so one file has to serve both purposes.
   */
  picture: Record<string, string>;
  /** The list also contains the last round. */
  showsLast?: boolean;
}

/** Identifies a leaderboard. */
export type Board = 'score' | 'best_score' | 'best_win' | 'best_win_streak' | 'best_multiplier';

/**
 * A plan holds for all rounds of its series. Scores and the growth of the fund are kept outside
 * it, by the slug of the round, so each round starts again from `prize` and from empty standings.
 * The order of the plans matters as well: the simulated events for the console use the first one.
 */
export interface Tournament extends Competition {
  /** The prize fund in euros. Unless it is fixed, it grows with time and bets. */
  prize: number;
  /**
   * Without it, the fund gains €0.35 every two seconds plus 1% of the bets that count, and is
   * broadcast while the round is active. With it, the fund stays at `prize` and the rules get a
   * table of prizes, which remains right because the amounts don't move. Midnight Race grows by
   * 43,200 × €0.35 = €15,120 in its day, so it goes from €25,000 to €40,120 before bets are added.
   */
  isFixed?: boolean;
  /**
   * Slugs of the games whose bets count. A game may be in several tournaments, and one bet then
   * scores in each that is active: 'neon-ronin' counts for both Midnight Race and Five-Minute
   * Dash. The first slug of the first plan is also the game that the simulated win streak is
   * played on.
   */
  games: string[];
  /**
   * Each formula adds its own points to a bet, so two formulas can reward the same win twice. The
   * names are keys of `scoreMap` in tournaments.ts, and a new one needs its levels there. The
   * first entry is also sent on its own as `formula`, so the order matters and the list shouldn't
   * be empty.
   */
  formulas: ('win streak' | 'win multiplier')[];
  /** Number of players who share the fund. */
  winners: number;
  /**
   * The leaderboards on offer. A request for a type that isn't listed here gets 'score', the only
   * one with prizes.
   */
  boards: Board[];
  /** Multiplies the scores of the simulated players. */
  pace?: number;
}

/**
 * `length` is the duration of one round, not of the whole contest: Coffee Break Cup has `rounds:
 * 3` of ten minutes each, so it takes half an hour. `target` applies to each round too, which
 * makes €10 × €50 = €500 of bets in all for the €100 of Ten in a Row.
 */
export interface Contest extends Competition {
  /** In euros. */
  prize: number;
  /** Number of rounds. */
  rounds: number;
  /** Bets in euros that a round requires. */
  target: number;
  /** Maximum number of winners. Without it, the app shows the progress in rounds. */
  finalists?: number;
  /** Finished before the server started, and won by all players with a history. */
  isOver?: boolean;
  /**
   * Game slugs, as in Tournament. Contests may overlap here too: 'neon-ronin' belongs to Ten in a
   * Row and to Coffee Break Cup.
   */
  games: string[];
}

/**
 * The prize takes one of two forms. A number is a fund in euros, while a description such as a
 * trip has no amount to calculate with, so `each` supplies it: The Grand Tour has ten winners at
 * €2,000, which comes to €20,000. The types don't tie the two fields together, so a plan with a
 * description has to be given `each` by hand.
 */
export interface Lottery extends Competition {
  /** The prize fund in euros, or its description. */
  prize: number | Texts;
  /** With a description: the prize of each winner in euros. */
  each?: number;
  /**
   * The rules state this number in words (fifty, five and ten), so the texts have to change with
   * it.
   */
  winners: number;
  /** Bets in euros for one ticket. */
  ticketPrice: number;
  /**
   * Lucky Ten Minutes leaves it out, so code that reads it has to handle undefined.
   */
  maxDaily?: number;
  /** Number of tickets of the simulated players. */
  others: number;
  /** Number of sample tickets for players with a history. */
  usual?: number;
  /**
   * Set for The Friday Draw only. For the other lotteries it is undefined, which counts as false.
   */
  isRandomOrg?: boolean;
}

/**
 * The callback ignores the language, so the same file is used for each of them:
 * `picture('banner-reef')` gives 'banner-reef.webp' throughout. A picture with text in it would
 * need a callback that uses the language.
 */
const picture = (name: string) => byLanguage(() => `${name}.webp`);

/** A paragraph as editors paste it from a word processor: black on white. */
const pasted = (text: string) =>
  `<p class=MsoNormal style='margin-bottom:0cm;background:white'><span style='font-size:11.0pt;font-family:"Calibri",sans-serif;color:black'>${text}<o:p></o:p></span></p>`;

/** Short rounds start shortly before the server, so that there is already a past round. */
export const tournamentPlans = (): Tournament[] => [
  {
    id: 'midnight-race',
    length: DAY,
    name: {
      en: 'Midnight Race',
      de: 'Mitternachtsrennen',
      es: 'Carrera de medianoche',
      'pt-br': 'Corrida da meia-noite',
      ja: 'ミッドナイトレース',
    },
    rules: {
      en: '<p>Every bet of €0.50 or more brings a point. <b>Streaks</b> and <b>high wins</b> bring more.</p><ul><li>The sum of all points counts: the fifty who have most share the fund. The other leaderboards are for the honour.</li><li>The race ends at midnight (UTC), and the next one begins.</li></ul>',
      de: '<p>Jeder Einsatz ab 0,50\u00a0€ bringt einen Punkt. <b>Serien</b> und <b>hohe Gewinne</b> bringen mehr.</p><ul><li>Es zählt die Summe aller Punkte: Die fünfzig mit den meisten teilen sich den Topf. Die anderen Ranglisten sind für die Ehre.</li><li>Um Mitternacht (UTC) endet das Rennen, und das nächste beginnt.</li></ul>',
      es: '<p>Cada apuesta desde 0,50\u00a0€ da un punto. Las <b>rachas</b> y los <b>premios altos</b> dan más.</p><ul><li>Cuenta la suma de todos los puntos: los cincuenta que más tengan se reparten el fondo. Las demás clasificaciones son por el honor.</li><li>La carrera termina a medianoche (UTC) y empieza la siguiente.</li></ul>',
      'pt-br':
        '<p>Cada aposta a partir de €\u00a00,50 vale um ponto. <b>Sequências</b> e <b>ganhos altos</b> valem mais.</p><ul><li>Conta a soma de todos os pontos: os cinquenta com mais pontos dividem o fundo. As outras classificações valem pela honra.</li><li>A corrida termina à meia-noite (UTC), e a próxima começa.</li></ul>',
      ja: '<p>€0.50以上のベットごとに1ポイント。<b>連勝</b>や<b>高配当</b>でさらに加点。</p><ul><li>対象は合計ポイント。上位50名が賞金を分け合います。ほかのランキングに賞金はありません。</li><li>深夜0時（UTC）に終了し、次のレースが始まります。</li></ul>',
    },
    background: 'gradient-3',
    picture: picture('promo-midnight-race'),
    prize: 25_000,
    games: ['neon-ronin', 'synthwave-sevens', 'skyline-rush', 'comet-chaser', 'cherry-parade', 'grand-salon-roulette'],
    formulas: ['win streak', 'win multiplier'],
    winners: 50,
    boards: ['score', 'best_score', 'best_win', 'best_win_streak', 'best_multiplier'],
  },
  {
    id: 'live-masters',
    length: 3 * DAY,
    name: {
      en: 'Live Masters',
      de: 'Live-Masters',
      es: 'Maestros en vivo',
      'pt-br': 'Mestres ao vivo',
      ja: 'ライブマスターズ',
    },
    rules: {
      en: pasted(
        'Every round at these live tables brings a point, a streak of wins brings more. The fifty with the most points share the fund.',
      ),
      de: pasted(
        'Jede Runde an diesen Live-Tischen bringt einen Punkt, eine Gewinnserie mehr. Die fünfzig mit den meisten Punkten teilen sich den Topf.',
      ),
      es: pasted(
        'Cada ronda en estas mesas en vivo da un punto; una racha de premios da más. Los cincuenta con más puntos se reparten el fondo.',
      ),
      'pt-br': pasted(
        'Cada rodada nestas mesas ao vivo vale um ponto; uma sequência de ganhos vale mais. Os cinquenta com mais pontos dividem o fundo.',
      ),
      ja: pasted(
        '対象のライブテーブルでは1ラウンドごとに1ポイント。連勝でさらに加点。ポイント上位50名が賞金を分け合います。',
      ),
    },
    background: 'gradient-4',
    picture: picture('promo-live-masters'),
    prize: 10_000,
    games: ['grand-salon-roulette', 'blackjack-noir', 'baccarat-sakura'],
    formulas: ['win streak'],
    winners: 50,
    boards: ['score', 'best_win_streak'],
  },
  {
    id: 'five-minute-dash',
    length: 5 * MINUTE,
    begins: Date.now() - 5 * MINUTE,
    showsLast: true,
    name: {
      en: 'Five-Minute Dash',
      de: 'Fünf-Minuten-Sprint',
      es: 'Sprint de cinco minutos',
      'pt-br': 'Sprint de cinco minutos',
      ja: '5分間ダッシュ',
    },
    rules: {
      en: '<p>Five minutes, one game, a new round right after. Thirty prizes are in the wallets when the time is up.</p>',
      de: '<p>Fünf Minuten, ein Spiel, danach gleich die nächste Runde. Mit dem Schluss sind dreißig Preise auf den Konten.</p>',
      es: '<p>Cinco minutos, un juego y enseguida otra ronda. Al terminar, treinta premios llegan a los saldos.</p>',
      'pt-br': '<p>Cinco minutos, um jogo e logo outra rodada. No fim do tempo, trinta prêmios chegam aos saldos.</p>',
      ja: '<p>5分間、ゲームは1つ。終わるとすぐ次のラウンド。終了と同時に上位30名の残高へ賞金が入ります。</p>',
    },
    background: 'gradient-6',
    picture: picture('banner-race'),
    prize: 250,
    isFixed: true,
    games: ['neon-ronin'],
    formulas: ['win multiplier'],
    winners: 30,
    boards: ['score'],
    pace: 0.1,
  },
  {
    id: 'reef-regatta',
    length: 2 * DAY,
    begins: Date.now() + 3 * HOUR,
    name: {
      en: 'Reef Regatta',
      de: 'Riff-Regatta',
      es: 'Regata del arrecife',
      'pt-br': 'Regata do recife',
      ja: 'リーフ・レガッタ',
    },
    rules: {
      en: '<p>Two days at sea. Streaks of wins bring the most points, and the fifty who have most share the fund.</p>',
      de: '<p>Zwei Tage auf See. Gewinnserien bringen die meisten Punkte, und die fünfzig mit den meisten teilen sich den Topf.</p>',
      es: '<p>Dos días en el mar. Las rachas de premios dan más puntos, y los cincuenta que más tengan se reparten el fondo.</p>',
      'pt-br':
        '<p>Dois dias no mar. Sequências de ganhos valem mais pontos, e os cinquenta com mais pontos dividem o fundo.</p>',
      ja: '<p>海の上の2日間。連勝ほど多く加点され、ポイント上位50名が賞金を分け合います。</p>',
    },
    background: 'gradient-5',
    picture: picture('banner-reef'),
    prize: 5_000,
    isFixed: true,
    games: ['big-reef-fishing', 'coconut-cabaret', 'captain-marlowe'],
    formulas: ['win streak'],
    winners: 50,
    boards: ['score', 'best_win_streak'],
  },
];

/** At midnight UTC. The offset is needed because timestamps start on a Thursday. */
const nextSaturday = () => Math.floor((Date.now() + 5 * DAY) / (7 * DAY)) * 7 * DAY + 2 * DAY;

/**
 * Covers the different stages that a contest can be in when the server starts. Ten in a Row has no
 * `begins`, so its rounds change at midnight UTC. Coffee Break Cup began one round ago, so its
 * round 0 is over and round 1 is active. Weekend Cup is still to come, since nextSaturday gives a
 * time in the future even on a Saturday: for day 2 of the timestamps, a Saturday, it calculates
 * floor((2 + 5) / 7) × 7 + 2 = 9, the Saturday after. Lotus League is marked as over instead of
 * being dated back.
 */
export const contestPlans = (): Contest[] => [
  {
    id: 'ten-in-a-row',
    length: DAY,
    rounds: 10,
    name: {
      en: 'Ten in a Row',
      de: 'Zehn am Stück',
      es: 'Diez seguidas',
      'pt-br': 'Dez seguidas',
      ja: '10日連続チャレンジ',
    },
    rules: {
      en: '<p>Reach the sum of bets in each of ten rounds, and the prize is yours.</p>',
      de: '<p>Erreiche in zehn Runden die Einsatzsumme, und der Preis gehört dir.</p>',
      es: '<p>Alcanza la suma de apuestas en las diez rondas y el premio es tuyo.</p>',
      'pt-br': '<p>Atinja a soma de apostas nas dez rodadas e o prêmio é seu.</p>',
      ja: '<p>10ラウンドすべてで目標ベット額に届けば賞金獲得。</p>',
    },
    background: 'gradient-5',
    picture: picture('promo-ten-in-a-row'),
    prize: 100,
    target: 50,
    games: ['cherry-parade', 'neon-ronin', 'jaguar-temple', 'frost-giants-keep', 'dragons-tithe'],
  },
  {
    id: 'coffee-break-cup',
    length: 10 * MINUTE,
    begins: Date.now() - 10 * MINUTE,
    rounds: 3,
    name: {
      en: 'Coffee Break Cup',
      de: 'Kaffeepausen-Cup',
      es: 'Copa del café',
      'pt-br': 'Copa do cafezinho',
      ja: 'コーヒーブレイク杯',
    },
    rules: {
      en: '<p>Three rounds of ten minutes. Bet €2 in each of them.</p>',
      de: '<p>Drei Runden zu zehn Minuten. Setze in jeder 2\u00a0€.</p>',
      es: '<p>Tres rondas de diez minutos. Apuesta 2\u00a0€ en cada una.</p>',
      'pt-br': '<p>Três rodadas de dez minutos. Aposte €\u00a02 em cada uma.</p>',
      ja: '<p>10分のラウンドが3回。それぞれで€2をベット。</p>',
    },
    background: 'gradient-2',
    picture: picture('banner-wheel'),
    prize: 10,
    target: 2,
    finalists: 150,
    games: ['neon-ronin'],
  },
  {
    id: 'weekend-cup',
    length: 2 * DAY,
    begins: nextSaturday(),
    rounds: 4,
    name: {
      en: 'Weekend Cup',
      de: 'Wochenend-Cup',
      es: 'Copa del finde',
      'pt-br': 'Copa do fim de semana',
      ja: 'ウィークエンドカップ',
    },
    rules: {
      en: '<p>It begins at the weekend: four rounds of two days, four sums of bets, one prize for all who stay.</p>',
      de: '<p>Am Wochenende geht es los: vier Runden zu zwei Tagen, vier Einsatzsummen, ein Preis für alle, die dabeibleiben.</p>',
      es: '<p>Empieza el fin de semana: cuatro rondas de dos días, cuatro sumas de apuestas y un premio para quien aguante.</p>',
      'pt-br':
        '<p>Começa no fim de semana: quatro rodadas de dois dias, quatro somas de apostas e um prêmio para quem ficar.</p>',
      ja: '<p>週末にスタート。2日間のラウンドが4回、目標額も4つ。残った全員に賞金。</p>',
    },
    background: 'gradient-3',
    picture: picture('banner-weekend'),
    prize: 75,
    target: 40,
    games: ['dragons-tithe', 'comet-chaser'],
  },
  {
    id: 'lotus-league',
    length: DAY,
    rounds: 7,
    isOver: true,
    name: {
      en: 'Lotus League',
      de: 'Lotus-Liga',
      es: 'Liga del loto',
      'pt-br': 'Liga do lótus',
      ja: 'ロータスリーグ',
    },
    rules: {
      en: '<p>Seven days at the baccarat tables.</p>',
      de: '<p>Sieben Tage an den Baccarat-Tischen.</p>',
      es: '<p>Siete días en las mesas de bacará.</p>',
      'pt-br': '<p>Sete dias nas mesas de bacará.</p>',
      ja: '<p>バカラテーブルでの7日間。</p>',
    },
    background: 'gradient-7',
    picture: picture('banner-lotus'),
    prize: 200,
    target: 100,
    games: ['baccarat-sakura', 'baccarat-lotus', 'baccarat-kyoto'],
  },
];

/**
 * The Friday Draw is tied to the calendar: adding multiples of seven days to its `begins` gives
 * Fridays at 20:00 UTC, so a restart doesn't move the draws. The other two depend on the time of
 * the call. Lucky Ten Minutes has one finished round from the start, while The Grand Tour is
 * upcoming for 50 hours, during which currentRound returns its round 0.
 */
export const lotteryPlans = (): Lottery[] => [
  {
    id: 'friday-draw',
    length: 7 * DAY,
    // Friday, 2 January 1970, at 20:00: the weekly draws follow from it.
    begins: DAY + 20 * HOUR,
    showsLast: true,
    name: {
      en: 'The Friday Draw',
      de: 'Die Freitagsziehung',
      es: 'El sorteo del viernes',
      'pt-br': 'O sorteio de sexta',
      ja: '金曜抽選会',
    },
    rules: {
      en: '<p>A ticket for every €20 of bets in our games. Fifty tickets win.</p>',
      de: '<p>Ein Los für je 20\u00a0€ Einsatz in unseren Spielen. Fünfzig Lose gewinnen.</p>',
      es: '<p>Un boleto por cada 20\u00a0€ apostados en nuestros juegos. Ganan cincuenta boletos.</p>',
      'pt-br': '<p>Um bilhete a cada €\u00a020 apostados em nossos jogos. Cinquenta bilhetes ganham.</p>',
      ja: '<p>ゲームでの€20のベットごとに1枚。50枚が当選します。</p>',
    },
    background: 'gradient-2',
    picture: picture('promo-friday-draw'),
    prize: 10_000,
    winners: 50,
    ticketPrice: 20,
    maxDaily: 10,
    others: 24_000,
    usual: 46,
    isRandomOrg: true,
  },
  {
    id: 'lucky-ten-minutes',
    length: 10 * MINUTE,
    begins: Date.now() - 10 * MINUTE,
    name: {
      en: 'Lucky Ten Minutes',
      de: 'Zehn Minuten Glück',
      es: 'Diez minutos de suerte',
      'pt-br': 'Dez minutos de sorte',
      ja: 'ラッキー10ミニッツ',
    },
    rules: {
      en: '<p>A ticket for every euro of bets in our games, and a draw of five winners every ten minutes.</p>',
      de: '<p>Ein Los für jeden Euro Einsatz in unseren Spielen, und alle zehn Minuten werden fünf gezogen.</p>',
      es: '<p>Un boleto por cada euro apostado en nuestros juegos y, cada diez minutos, un sorteo con cinco premios.</p>',
      'pt-br':
        '<p>Um bilhete a cada euro apostado em nossos jogos e, a cada dez minutos, um sorteio com cinco prêmios.</p>',
      ja: '<p>ゲームでの1ユーロのベットごとに1枚。10分ごとの抽選で5枚が当選。</p>',
    },
    background: 'gradient-4',
    picture: picture('banner-jackpot'),
    prize: 50,
    winners: 5,
    ticketPrice: 1,
    others: 400,
  },
  {
    id: 'grand-tour',
    length: 14 * DAY,
    begins: Date.now() + 50 * HOUR,
    name: {
      en: 'The Grand Tour',
      de: 'Die große Reise',
      es: 'El gran viaje',
      'pt-br': 'A grande viagem',
      ja: 'グランドツアー',
    },
    rules: {
      en: '<p>Ten winners travel: €2,000 for the trip are in your balance right after the draw. Tickets come with your bets in our games.</p>',
      de: '<p>Zehn Gewinnende verreisen: 2.000 € für die Reise sind gleich nach der Ziehung auf deinem Konto. Lose gibt es mit deinen Einsätzen in unseren Spielen.</p>',
      es: '<p>Viajan diez ganadores: 2.000 € para el viaje llegan a tu saldo justo después del sorteo. Los boletos llegan con tus apuestas en nuestros juegos.</p>',
      'pt-br':
        '<p>Dez ganhadores viajam: € 2.000 para a viagem chegam ao saldo logo após o sorteio. Os bilhetes vêm com suas apostas em nossos jogos.</p>',
      ja: '<p>10名様を旅行にご招待。旅費2,000ユーロが抽選後すぐに残高へ入ります。チケットはゲームでのベットで獲得。</p>',
    },
    background: 'gradient-6',
    picture: picture('banner-salon'),
    prize: {
      en: 'Trips to Lisbon',
      de: 'Reisen nach Lissabon',
      es: 'Viajes a Lisboa',
      'pt-br': 'Viagens a Lisboa',
      ja: 'リスボン旅行',
    },
    each: 2_000,
    winners: 10,
    ticketPrice: 50,
    maxDaily: 5,
    others: 9_000,
  },
];
