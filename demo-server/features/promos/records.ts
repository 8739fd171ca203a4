import type { ServerContest } from '@/_services/contests/parsers';
import type { ServerLottery } from '@/_services/lotteries/parsers';
import type { ServerPromotionsWidget } from '@/_services/promotions/parsers';
import type { ServerTournament } from '@/_services/tournaments/parsers';
import type { Call, Data } from '../../feature';
import { languages } from '../../languages';
import { inCurrency } from '../site/currencies';

type Texts = Record<'en' | 'de' | 'es' | 'pt-br' | 'ja', string>;
/** Whoever asks; amounts come in their currency. */
type Reader = Pick<Call, 'player'>;

const inEvery = <Value>(value: Value) => Object.fromEntries(languages.map(({ slug }) => [slug, value]));
const picture = (name: string) => inEvery(`promo-${name}.webp`);

const hour = 3_600_000;
/** The next full stretch of so many hours, which is the end of a round. */
const nextEnd = (hours: number) => Math.ceil((Date.now() + hour / 4) / (hours * hour)) * hours * hour;
const dayOf = (moment: number) => new Date(moment).toISOString().slice(0, 10);

const money = ({ player }: Reader, euros: number) => inCurrency(euros * 100, player?.record.currency ?? 'EUR');

function tournament(
  reader: Reader,
  {
    id,
    name,
    rules,
    background,
    prize,
    hours,
    games,
    state = 'active',
  }: {
    id: string;
    name: Texts;
    rules: Texts;
    background: string;
    /** In euros. */
    prize: number;
    hours: number;
    games: Data[];
    state?: ServerTournament['current_state'];
  },
) {
  const end = nextEnd(hours);
  return {
    promo_type: 'tournament',
    _id: `${id}-1`,
    slug: `${id}/${dayOf(end)}`,
    name,
    description: rules,
    background,
    image_id: picture(id),
    image_icon_id: picture(id),
    current_state: state,
    next_state_counter: end,
    finish_date: `${dayOf(end)} 02:00:00`,
    games: games as ServerTournament['games'],
    min_bet: money(reader, 0.5),
    prize_fund_amount: money(reader, prize),
    prize_fund_type: state === 'active' ? 'progressive' : 'fixed',
    bank_period: 2,
    bank_animation: state === 'active',
    bank_delta: money(reader, 0.35),
    boosters: 'enabled',
    formula: 'win multiplier',
    formulas: ['win multiplier'],
    top_prizes: [0.2, 0.12, 0.08, 0.05, 0.03].map((share) => money(reader, prize * share)),
    total_winners: 100,
    total_participants: 1_284,
    previous_rounds: [],
    leaderboard_types: ['best_score', 'best_multiplier'],
  } satisfies ServerTournament & { promo_type: string };
}

export const midnightRace = (reader: Reader, games: Data[]) =>
  tournament(reader, {
    id: 'midnight-race',
    name: {
      en: 'Midnight Race',
      de: 'Mitternachtsrennen',
      es: 'Carrera de medianoche',
      'pt-br': 'Corrida da meia-noite',
      ja: 'ミッドナイトレース',
    },
    rules: {
      en: '<p>Your best win as a multiple of the bet counts. The first hundred share the fund.</p>',
      de: '<p>Es zählt dein höchster Gewinn als Vielfaches des Einsatzes. Die ersten Hundert teilen sich den Topf.</p>',
      es: '<p>Cuenta tu mejor premio como múltiplo de la apuesta. Los cien primeros se reparten el fondo.</p>',
      'pt-br': '<p>Conta seu maior ganho como múltiplo da aposta. Os cem primeiros dividem o fundo.</p>',
      ja: '<p>ベット額に対する最高倍率で競います。上位100名が賞金を分け合います。</p>',
    },
    background: 'gradient-3',
    prize: 25_000,
    hours: 24,
    games,
  });

export const liveMasters = (reader: Reader, games: Data[]) =>
  tournament(reader, {
    id: 'live-masters',
    name: {
      en: 'Live Masters',
      de: 'Live-Masters',
      es: 'Maestros en vivo',
      'pt-br': 'Mestres ao vivo',
      ja: 'ライブマスターズ',
    },
    rules: {
      en: '<p>Every winning round at a live table brings a point, a streak brings more.</p>',
      de: '<p>Jede gewonnene Runde an einem Live-Tisch bringt einen Punkt, eine Serie mehr.</p>',
      es: '<p>Cada ronda ganada en una mesa en vivo da un punto; una racha da más.</p>',
      'pt-br': '<p>Cada rodada vencida em uma mesa ao vivo vale um ponto; uma sequência vale mais.</p>',
      ja: '<p>ライブテーブルで1勝ごとに1ポイント。連勝でさらに加点。</p>',
    },
    background: 'gradient-4',
    prize: 10_000,
    hours: 72,
    games,
  });

export const tenInARow = (reader: Reader, games: Data[]) =>
  ({
    promo_type: 'contest',
    slug: 'ten-in-a-row',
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
    prize: inEvery(money(reader, 100)),
    current_state: 'active',
    current_round: 4,
    next_state_counter: nextEnd(24),
    background: 'gradient-5',
    image_id: picture('ten-in-a-row'),
    image_icon_id: picture('ten-in-a-row'),
    completion: { type: 'rounds', current_value: 4, max_value: 10 },
    late_qualification: true,
    total_participants: 3_871,
    qualified_players: 912,
    start_round_duration: 2,
    round_duration: 1,
    total_finalists: 0,
    games: games as ServerContest['games'],
    user_status: reader.player && {
      current_bets_sum: money(reader, 34),
      target_bets_sum: money(reader, 50),
      currency: reader.player.record.currency,
      qualified: false,
      is_winner: false,
    },
  }) satisfies ServerContest & { promo_type: string };

export const fridayDraw = (reader: Reader) => {
  const end = nextEnd(7 * 24);
  return {
    promo_type: 'lottery',
    _id: 'friday-draw',
    slug: `friday-draw/${dayOf(end)}`,
    name: {
      en: 'The Friday Draw',
      de: 'Die Freitagsziehung',
      es: 'El sorteo del viernes',
      'pt-br': 'O sorteio de sexta',
      ja: '金曜抽選会',
    },
    description: {
      en: '<p>A ticket for every 20 euros of bets. Fifty tickets win.</p>',
      de: '<p>Ein Los für je 20 Euro Einsatz. Fünfzig Lose gewinnen.</p>',
      es: '<p>Un boleto por cada 20 euros apostados. Ganan cincuenta boletos.</p>',
      'pt-br': '<p>Um bilhete a cada 20 euros apostados. Cinquenta bilhetes ganham.</p>',
      ja: '<p>20ユーロのベットごとに1枚。50枚が当選します。</p>',
    },
    current_state: 'active',
    next_state_counter: end,
    background: 'gradient-2',
    image_id: picture('friday-draw'),
    image_icon_id: picture('friday-draw'),
    max_daily_tickets: 10,
    max_winners: 50,
    prize: money(reader, 200),
    prize_fund_amount: money(reader, 10_000),
    ticket_price: money(reader, 20),
    total_participants: 5_210,
    previous_rounds: [],
    is_random_org: true,
    user_tickets: reader.player ? 9 : 0,
    user_tickets_today: reader.player ? 2 : 0,
  } satisfies ServerLottery & { promo_type: string };
};

interface Card {
  id: string;
  order: number;
  url: string;
  background: string;
  title: Texts;
  text: Texts;
  label?: string;
  counter?: Record<string, number>;
}

const card = ({ id, order, url, background, title, text, label, counter }: Card) => {
  const both = <Value>(value: Value) => ({ auth: value, non_auth: value });
  return {
    promo_type: 'widget' as ServerPromotionsWidget['promo_type'],
    _id: id,
    order,
    counter,
    url: both(url),
    is_extended: both(false),
    title: both(title),
    text: both(text),
    widget_image: `promo-${id}.webp`,
    background,
    enabled: inEvery(true),
    label,
    refers_to: ['casino', 'live_dealers'],
  } satisfies ServerPromotionsWidget;
};

export const shopCard = () =>
  card({
    id: 'shop',
    order: 1,
    url: '/account/promo/shop',
    background: 'gradient-6',
    title: { en: 'The Shop', de: 'Der Shop', es: 'La tienda', 'pt-br': 'A loja', ja: 'ショップ' },
    text: {
      en: 'Free spins, bonuses and chips by the pack.',
      de: 'Freispiele, Boni und Chips im Paket.',
      es: 'Giros gratis, bonus y fichas por paquetes.',
      'pt-br': 'Rodadas grátis, bônus e fichas em pacotes.',
      ja: 'フリースピン、ボーナス、チップをパックで。',
    },
    label: 'New',
  });

export const friendsCard = () =>
  card({
    id: 'friends',
    order: 2,
    url: '/account/promo/refer-a-friend',
    background: 'gradient-7',
    title: {
      en: 'Better together',
      de: 'Zusammen spielt es sich besser',
      es: 'Mejor con amigos',
      'pt-br': 'Melhor com amigos',
      ja: '友だちといっしょに',
    },
    text: {
      en: 'Bring a friend, and both of you get €20.',
      de: 'Bring jemanden mit: 20\u00a0€ für euch beide.',
      es: 'Trae a un amigo y ambos recibís 20\u00a0€.',
      'pt-br': 'Traga um amigo e os dois ganham €\u00a020.',
      ja: '友だちを招待すると、二人とも€20獲得。',
    },
  });

export const rebateCard = () =>
  card({
    id: 'rebate',
    order: 3,
    url: '/games/contributions',
    background: 'gradient-1',
    title: {
      en: 'Rebate on every bet',
      de: 'Rabatt auf jeden Einsatz',
      es: 'Devolución en cada apuesta',
      'pt-br': 'Reembolso em cada aposta',
      ja: 'すべてのベットにリベート',
    },
    text: {
      en: 'Paid out every Monday so far:',
      de: 'Jeden Montag ausgezahlt, bisher:',
      es: 'Pagado cada lunes, hasta ahora:',
      'pt-br': 'Pago toda segunda-feira, até agora:',
      ja: '毎週月曜に支払い。これまでの合計：',
    },
    counter: { jackpots_won: 48_215_000 },
  });
