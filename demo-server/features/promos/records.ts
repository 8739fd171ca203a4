/*
 * Builds the promotion cards, each from a short description that card expands into the full widget
 * record. Titles and texts go out in all five languages at once, while labels and counters are
 * prepared for the one call. Nothing is stored, so each request gets new objects with current
 * amounts.
 */
import type { ServerPromotionsWidget } from '@/_services/promotions/records';
import type { Call, Demo } from '../../feature';
import { byLanguage } from '../../languages';
import { inPlayerCurrency } from '../competitions/money';
import { totalRebates } from '../rewards/rebate';

/**
 * All five languages are required, so a card with a missing translation doesn't compile.
 */
type Texts = Record<'en' | 'de' | 'es' | 'pt-br' | 'ja', string>;

/**
 * What differs between cards. The rest of the record is the same for each of them and is filled in
 * by card.
 */
interface Card {
  /**
   * Also determines the picture: shop leads to promo-shop.webp, so a new id needs an image of that
   * name.
   */
  id: string;
  order: number;
  url: string;
  background: string;
  title: Texts;
  text: Texts;
  label?: string;
  counter?: Record<string, number>;
  /** Sections that show the card. Default: both casinos. */
  refersTo?: ServerPromotionsWidget['refers_to'];
}

const card = ({ id, order, url, background, title, text, label, counter, refersTo }: Card) => {
  // The record has separate values for signed-in players and guests. Here both get the same one.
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
    enabled: byLanguage(() => true),
    label,
    refers_to: refersTo ?? ['casino', 'live_dealers'],
  } satisfies ServerPromotionsWidget;
};

/**
 * Needs the call only for its label, a single string in the language of the call, unlike the title
 * and text.
 */
export const shopCard = ({ t }: Call) =>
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
    label: t('New'),
  });

/**
 * Takes no call, because its content is the same for everyone: the amounts are part of the texts
 * and stay in euros. The escapes are no-break spaces, which keep an amount and its currency sign
 * on one line.
 */
export const friendsCard = () =>
  card({
    id: 'friends',
    order: 2,
    url: '/account/promo/refer-a-friend',
    background: 'gradient-7',
    title: {
      en: 'The best evenings are those with friends',
      de: 'Zusammen spielt es sich besser',
      es: 'Las mejores noches son con amigos',
      'pt-br': 'As melhores noites são com amigos',
      ja: '友だちといっしょに',
    },
    text: {
      en: 'Bring a friend: after a first deposit of €20 or more, both of you get €10.',
      de: 'Bring jemanden mit: Nach einer ersten Einzahlung ab 20\u00a0€ bekommt ihr beide 10\u00a0€.',
      es: 'Trae a un amigo: tras un primer depósito desde 20\u00a0€, ambos recibís 10\u00a0€.',
      'pt-br': 'Traga um amigo: após um primeiro depósito a partir de €\u00a020, os dois ganham €\u00a010.',
      ja: '友だちを招待して、友だちが初回€20以上を入金すると、二人とも€10獲得。',
    },
  });

/**
 * The text names no amount. The counter carries it: the total in euros, computed for each request
 * and converted for the player of the call.
 */
export const rebateCard = (demo: Demo, { player }: Call) =>
  card({
    id: 'rebate',
    order: 3,
    url: '/games/contributions',
    background: 'gradient-1',
    title: {
      en: 'Rebate in every game',
      de: 'Rabatt in jedem Spiel',
      es: 'Devolución en cada juego',
      'pt-br': 'Reembolso em cada jogo',
      ja: 'すべてのゲームにリベート',
    },
    text: {
      en: 'Our players got this much back so far.',
      de: 'So viel bekamen unsere Spieler schon zurück.',
      es: 'Esto ya ha vuelto a nuestros jugadores.',
      'pt-br': 'Isto já voltou para os nossos jogadores.',
      ja: 'これまでプレイヤーに還元した総額です。',
    },
    counter: { rebate: inPlayerCurrency(player, totalRebates(demo).euros) },
  });

/**
 * Its own section list replaces the default, so the card refers to sports and to neither casino.
 */
export const derbyCard = () =>
  card({
    id: 'derby',
    order: 4,
    url: '/sports',
    background: 'gradient-3',
    title: {
      en: 'Derby night',
      de: 'Derby-Nacht',
      es: 'Noche de derbi',
      'pt-br': 'Noite de dérbi',
      ja: 'ダービーナイト',
    },
    text: {
      en: 'Port Marel host Eastwick Rovers tonight.',
      de: 'Heute Abend: Port Marel gegen Eastwick Rovers.',
      es: 'Esta noche: Port Marel contra Eastwick Rovers.',
      'pt-br': 'Hoje à noite: Port Marel contra Eastwick Rovers.',
      ja: '今夜はPort Marel対Eastwick Rovers。',
    },
    refersTo: ['sports'],
  });
