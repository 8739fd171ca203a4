/*
 * Keeps a short list of public events, newest first, and feeds it from two sources: a timer that
 * invents wins and new statuses, and the finished rounds of real players. The list belongs to the
 * demo and is shared through the memoized `eventStreamOf`, so other features can publish to the
 * same one. Clients load the list once by request and get later events one by one as they are
 * published.
 */
import type { Data, Demo, Feature } from '../../feature';
import { byLanguage } from '../../languages';
import { memoize } from '../../memoize';
import { playerOf } from '../../sessions';
import type { Game } from '../games/catalogue';
import { simulateWin } from '../play/settle';
import { levels } from '../player/levels';
import { inCurrency } from '../site/currencies';

const nicks = [
  'Lucky_Luna',
  'MaxPower77',
  'sofia.k',
  'Tiger&amp;Co',
  'NordicNils',
  'PixelPaula',
  'El_Capitan',
  'Yuki_88',
];
/**
 * EUR is listed twice so that it is picked in two of six cases.
 */
const currencies = ['EUR', 'EUR', 'USD', 'GBP', 'BRL', 'JPY'];
const INTERVAL = 20_000;
/** Number of events in the stream. */
const SIZE = 10;
/** Minimum multiple of the bet for a player's win to appear in the stream. */
const BIG_WIN = 50;

const pick = <Item>(items: Item[]) => items[Math.floor(Math.random() * items.length)] as Item;
/** Nickname of a simulated player. */
export const randomNick = () => pick(nicks);

/** The newest events of all players. `publish` adds an event and sends it to everyone. */
export const eventStreamOf = memoize(({ emit }: Demo) => {
  const strip: Data[] = [];
  const add = (event: Data) => {
    strip.unshift(event);
    // Drops the oldest event beyond `SIZE`. The minimum matters while the list is shorter, as a
    // greater length would add empty places.
    strip.length = Math.min(strip.length, SIZE);
    return event;
  };
  // `add` only stores the event, for callers whose event is sent by other means; `publish` also
  // emits it.
  return { strip, add, publish: (event: Data) => emit('update_notification_strip', add(event)) };
});

interface ReachedAchievement {
  /** A VIP status, an achievement of one game, or a general one. */
  category: 'status' | 'game' | 'general';
  name: Record<string, string>;
  emblem: string;
  game?: Game;
}

export const achievementEvent = (nick: string, { category, name, emblem, game }: ReachedAchievement) => ({
  _type: 'achievement',
  achievement_category: category,
  nick,
  name,
  image_urls: byLanguage(() => `/media/n_thumbs/200x200/medal/${emblem}.svg`),
  game: game && gameOf(game),
});

/** The public stream of big wins, achievements and new VIP statuses. */
export const eventStream: Feature = (demo) => {
  const { get, every, catalogue, rounds, situations, translationsOf } = demo;
  const { strip, add, publish } = eventStreamOf(demo);

  const slots = () => catalogue.games.filter(({ categories }) => categories.includes('slots'));
  /** In hundredths of a euro. */
  const randomWin = () => Math.round(2_000 * 40 ** Math.random()) * 10;
  // The exponent makes small wins more frequent than large ones: a random 0 gives 20,000, which is
  // €200, 0.5 about €1,265, and values near 1 almost €8,000. The amount is then converted to the
  // picked currency.
  const bigWin = () => {
    const currency = pick(currencies);
    return {
      _type: 'bigwin',
      nick: randomNick(),
      amount: inCurrency(randomWin(), currency),
      currency,
      game: gameOf(pick(slots())),
    };
  };

  const newStatus = () => {
    // Leaves out the first level, so that one is never announced as reached.
    const { name, emblem } = pick(levels.slice(1));
    const names = byLanguage((language) => translationsOf(language)[name] ?? name);
    return achievementEvent(randomNick(), { category: 'status', name: names, emblem });
  };

  strip.push(...Array.from({ length: SIZE }, bigWin));
  get('/jsapi/notification_strip', () => strip);
  every(INTERVAL, () => publish(Math.random() < 0.1 ? newStatus() : bigWin()));

  // A round counts from 50 times its bet: with a bet of 100, a win of 5,000 is published and 4,999
  // is not. Rounds without a known player or game are passed over.
  rounds.subscribe(({ player, slug, bet, win, currency }) => {
    const game = catalogue.find(slug);
    if (player && game && win >= bet * BIG_WIN) {
      publish({ _type: 'bigwin', nick: player.record.t_nick, amount: win, currency, game: gameOf(game) });
    }
  });

  const streamEvent = { event: 'update_notification_strip' };
  situations('Stream of events', [
    { ...streamEvent, title: 'Somebody wins big', data: () => add(bigWin()) },
    { ...streamEvent, title: 'Somebody reaches a new status', data: () => add(newStatus()) },
    {
      ...streamEvent,
      title: 'The player wins big',
      isSent: true,
      run: (session) => simulateWin(demo, playerOf(session), pick(slots()).slug, randomWin()),
    },
  ]);
};

/**
 * The name is escaped for HTML, like the nickname with `&amp;` above: "Salt & Lime" becomes "Salt
 * &amp; Lime". Games in the jackpots category are marked as having no demo.
 */
const gameOf = ({ slug, name, cover, provider, categories }: Game) => ({
  gid: `${provider}:${slug}`,
  seo_slug: slug,
  name: name.replaceAll('&', '&amp;'),
  operator: provider,
  demo: !categories.includes('jackpots'),
  is_iframe_allowed: true,
  game_vertical_image: `${cover}.webp`,
});
