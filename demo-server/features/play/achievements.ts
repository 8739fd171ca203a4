/*
 * Tracks how far each player has come towards fixed goals, reports it to the app, and announces
 * goals that are reached. Progress is a per-player map of counts, which the two endpoints read
 * through `record` and which changes through `advance`. Finished rounds arrive by subscription,
 * and each is tested against the goals of its own game and the general ones. Simulated situations
 * take the same path through `advance`, so they change the real counts of the player too. The last
 * route draws the medal pictures whose paths the records and events contain.
 */
import type { Call, Data, Feature, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { emblemBody } from '../../pictures/emblems';
import { seededRandom } from '../../seededRandom';
import { achievementEvent, eventStreamOf, randomNick } from '../content/eventStream';
import type { Game } from '../games/catalogue';
import type { Round } from './rounds';

interface Achievement {
  /**
   * Second half of the progress key, after the place. Ids must be unique within a place, or two
   * achievements would share one count.
   */
  id: string;
  type: string;
  /** English text. "{{number}}" stands for `value`. */
  text: string;
  /**
   * The count at which the achievement is reached. Stored progress that has got there no longer
   * changes.
   */
  value: number;
  emblem: string;
  /** Returns how much a round adds to the player's progress. */
  count(round: Round): number;
  /**
   * Marks an achievement that a single round completes, so the app gets no progress for it but a
   * `combo_count` of 1 once it is reached.
   */
  isCombo?: boolean;
}

/** Achievements that each slot has. */
const gameAchievements: Achievement[] = [
  { id: 'spins', type: 'spins', text: 'Play {{number}} rounds', value: 10, emblem: 'cartwheel', count: () => 1 },
  {
    id: 'wins',
    type: 'wins',
    text: 'Win {{number}} times',
    value: 8,
    emblem: 'clover',
    count: ({ win }) => Number(win > 0),
  },
  {
    id: 'double',
    type: 'doubles',
    text: 'Win twice your bet {{number}} times',
    value: 3,
    emblem: 'crown',
    count: ({ bet, win }) => Number(win >= 2 * bet),
  },
  {
    id: 'combo',
    type: 'jackpots',
    text: 'Win {{number}} times your bet in one round',
    value: 10,
    emblem: 'cut-diamond',
    // Returns the whole target at once instead of 1, so one round suffices: a bet of 50 and a win
    // of 500 takes the count from 0 to 10, while a win of 499 adds nothing.
    count: ({ bet, win }) => (win >= 10 * bet ? 10 : 0),
    isCombo: true,
  },
];
/** Achievements for playing any games. */
const generalAchievements: Achievement[] = [
  { ...(gameAchievements[0] as Achievement), id: 'regular', text: 'Play {{number}} rounds in any game', value: 100 },
  { ...(gameAchievements[1] as Achievement), id: 'lucky', text: 'Win {{number}} times in any game', value: 50 },
  {
    id: 'high',
    type: 'high',
    text: 'Bet 20 euros in one round',
    value: 1,
    emblem: 'ringing-bell',
    // Amounts in `euros` are in cents, so 20 euros are 2,000.
    count: ({ euros }) => Number(euros.bet >= 2_000),
  },
];

const pageDescription = {
  why_to_collect:
    'Achievements tell the story of your play. Collect them in the games that you like, and show the others what you have seen.',
  general: 'These belong to your account, and stay for good.',
  monthly: 'Each game has achievements of its own, which you reach while you play it.',
};

/** Achievements, which players unlock by playing. */
export const achievements: Feature = (demo) => {
  const { get, post, http, emit, rounds, players, catalogue, stateOf, situations, translationsOf } = demo;
  /** Progress by place and achievement, such as "neon-ronin:wins". The place is a game's slug or "general". */
  const countsOf = stateOf((player: Player) => new Map<string, number>(Object.entries(initialCounts(player, slots()))));
  // The callback of `countsOf` above uses this constant, so `countsOf` must not be called before
  // this line has run.
  const slots = () => catalogue.games.filter(({ categories }) => categories.includes('slots'));

  // The English text itself is the key of the translation. Rewording a text without changing the
  // translations makes it appear in English everywhere.
  const translate = (text: string, language: string) => translationsOf(language)[text] ?? text;
  const pictureOf = ({ emblem }: Achievement) => `medal/${emblem}.svg`;

  // The number is filled in after translating, so a translation has to keep "{{number}}". Texts
  // without it, such as the one for a bet of 20 euros, stay as they are.
  const nameOf = ({ text, value }: Achievement) =>
    byLanguage((language) => translate(text, language).replace('{{number}}', String(value)));

  const record = (player: Player | undefined, achievement: Achievement, place = 'general'): Data => {
    // Visitors without a player, and achievements without an entry in the map, count as 0.
    const count = player ? (countsOf(player).get(`${place}:${achievement.id}`) ?? 0) : 0;
    const isReached = count >= achievement.value;
    const picture = pictureOf(achievement);
    return {
      _id: `${place}:${achievement.id}`,
      type: achievement.type,
      value: achievement.value,
      current_value: Math.min(count, achievement.value),
      has_progress: !achievement.isCombo && achievement.value > 1,
      is_combo: achievement.isCombo,
      combo_count: achievement.isCombo && isReached ? 1 : 0,
      description: nameOf(achievement),
      is_achieved: isReached,
      is_last_achieved: isReached,
      active_image_ids: byLanguage(() => picture),
    };
  };
  const ofGame = (player: Player | undefined, slug: string) =>
    gameAchievements.map((achievement) => record(player, achievement, slug));

  get('/jsapi/user/promo/achievements', ({ player }: Call) => {
    // Keys start with the place, so "neon-ronin:wins" yields "neon-ronin". A game counts as played
    // as soon as it has any entry, even one with a count of 0.
    const played = new Set([...(player ? countsOf(player).keys() : [])].map((key) => key.split(':')[0]));
    const top = slots().filter(({ categories }) => categories.includes('top'));
    // Played games come first, then up to 12 top slots. The set drops a top slot that was already
    // listed as played, since both lists hold the same objects from the catalogue.
    const listed = new Set([...catalogue.games.filter(({ slug }) => played.has(slug)), ...top.slice(0, 12)]);
    return {
      achievements: {
        GENERAL_T: generalAchievements.map((achievement) => record(player, achievement)),
        GAME_T: [...listed].map(({ slug, name, provider }) => ({
          game_seo_slug: slug,
          game_name: name.replaceAll('&', '&amp;'),
          operator: provider,
          achievements: ofGame(player, slug),
        })),
      },
      page_description: Object.fromEntries(
        Object.entries(pageDescription).map(([name, text]) => [
          name,
          byLanguage((language) => `<p>${translate(text, language)}</p>`),
        ]),
      ),
    };
  });

  // Unknown slugs get an empty list, so the result has a key for each slug that was asked for.
  post('/jsapi/games-achievements', ({ player, body }) => ({
    result: Object.fromEntries(
      (body.game_slugs as string[]).map((slug) => [slug, catalogue.find(slug) ? ofGame(player, slug) : []]),
    ),
  }));

  const stream = eventStreamOf(demo);
  const unlockedEvent = (nick: string, place: string, achievement: Achievement) => {
    const names = nameOf(achievement);
    // The quotation marks are part of a translated text, so a language can supply its own.
    const name = byLanguage((language) => translate('“{{name}}”', language).replace('{{name}}', names[language] ?? ''));
    const game = catalogue.find(place);
    return achievementEvent(nick, {
      category: game ? 'game' : 'general',
      name,
      game,
      emblem: achievement.emblem,
    });
  };

  /** Adds progress, and returns the data of the player's events. Undefined if nothing changed. */
  function advance(player: Player, place: string, achievement: Achievement, step: number, address = '') {
    const key = `${place}:${achievement.id}`;
    const counts = countsOf(player);
    const before = counts.get(key) ?? 0;
    // Stopping at a reached target ensures that the unlocking is published once and not again with
    // each later round.
    if (!step || before >= achievement.value) return undefined;
    // Capped at the target, which makes the comparisons with `achievement.value` below exact: 7 of
    // 8 plus a step of 1 gives 8 and unlocks, and so does a larger step.
    const value = Math.min(before + step, achievement.value);
    counts.set(key, value);
    if (value === achievement.value) stream.publish(unlockedEvent(player.record.t_nick, place, achievement));
    return {
      progress: { game_seo_slug: place, type: achievement.type, value },
      unlocked: value === achievement.value && {
        _id: key,
        icon: `${address}/media/n_thumbs/200x200/${pictureOf(achievement)}`,
      },
    };
  }

  rounds.subscribe((round) => {
    const { player, slug, session } = round;
    const candidates = [
      ...gameAchievements.map((achievement) => ({ place: slug, achievement })),
      ...generalAchievements.map((achievement) => ({ place: 'general', achievement })),
    ];
    for (const { place, achievement } of candidates) {
      const event = advance(player, place, achievement, achievement.count(round), session.address);
      // General achievements advance silently, and the player hears of them only when they unlock.
      // For a game's achievement, the progress event goes out before the unlocking.
      if (event && place !== 'general') emit('user_achievement_progress', event.progress, { player });
      if (event?.unlocked) emit('user_achievement_unlocked', event.unlocked, { player });
    }
  });

  /** Advances or unlocks the next achievement of a game. After the last one, all of them start again. */
  function simulateProgress(player: Player | undefined, isUnlocked: boolean) {
    const place = 'dragons-tithe';
    // Combos are left out because they have no steps in between to simulate.
    const [first, ...others] = gameAchievements.filter(({ isCombo }) => !isCombo);
    if (!player || !first) return undefined;
    const counts = countsOf(player);
    const isOpen = ({ id, value }: Achievement) => (counts.get(`${place}:${id}`) ?? 0) < value;
    const next = [first, ...others].find(isOpen);
    // Once all are reached, the counts must go before `advance` runs, as it would otherwise refuse
    // the first achievement and return nothing. The combo's count is deleted as well.
    if (!next) for (const { id } of gameAchievements) counts.delete(`${place}:${id}`);
    // Unlocking uses the first target, 10, as the step for whichever achievement is next. That is
    // enough because the others need only 8 and 3, and `advance` caps the surplus. A first target
    // below the others could leave them short.
    return advance(player, place, next ?? first, isUnlocked ? first.value : 1);
  }
  situations('Competitions', [
    {
      title: 'A step towards the next achievement of Dragon’s Tithe',
      event: 'user_achievement_progress',
      data: ({ player = players[0] }) => simulateProgress(player, false)?.progress,
    },
    {
      title: 'The player reaches it',
      event: 'user_achievement_unlocked',
      // `unlocked` is false while the target is not reached, and this turns it into undefined.
      data: ({ player = players[0] }) => simulateProgress(player, true)?.unlocked || undefined,
    },
  ]);

  const example = (title: string, place: string, [achievement]: Achievement[]) => ({
    title,
    event: 'update_notification_strip',
    data: () => achievement && stream.add(unlockedEvent(randomNick(), place, achievement)),
  });
  situations('Stream of events', [
    example('Somebody collects an achievement of a game', 'dragons-tithe', gameAchievements),
    example('Somebody collects one of play as a whole', 'general', generalAchievements),
  ]);

  // The path has to match the icon address built in `advance` together with `pictureOf`. Fastify
  // prefers this more specific route to the wildcard for thumbnails in the pictures feature, which
  // finds only names ending in ".webp".
  http.get<{ Params: { name: string } }>('/media/n_thumbs/200x200/medal/:name.svg', async ({ params }, reply) => {
    const emblem = await emblemBody(params.name);
    if (!emblem) return reply.callNotFound();
    return reply.type('image/svg+xml').header('Cache-Control', 'public, max-age=86400').send(medal(emblem));
  });
};

/** Sample progress of players with a history. */
function initialCounts({ login, hasPast }: Player, slots: Game[]) {
  if (!hasPast) return {};
  // Seeding with the login gives a player the same sample progress each time it is created.
  const random = seededRandom(login);
  // Takes the fourth to ninth top slots, which are among the 12 that the achievements page lists
  // anyway. The factor of 1.3 below lets some goals start out reached: for a target of 10, a
  // random 0.5 gives 7, and 0.9 gives 12, which `record` shows as 10.
  const top = slots.filter(({ categories }) => categories.includes('top')).slice(3, 9);
  return Object.fromEntries([
    ...top.flatMap(({ slug }) =>
      gameAchievements.slice(0, 3).map(({ id, value }) => [`${slug}:${id}`, Math.round(random() * value * 1.3)]),
    ),
    ['general:regular', 64],
    ['general:high', 1],
  ]);
}

/**
 * Expects the inner markup of an SVG drawn on a 512 by 512 grid and inserts it unescaped. The
 * nested picture is 110 wide and starts at 45, which centres it in the 200 wide medal. Its `color`
 * applies to shapes that use `currentColor`.
 */
const medal = (
  emblem: string,
) => `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200">
  <defs>
    <linearGradient id="rim" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#fff0b8"/><stop offset=".5" stop-color="#d69a2d"/><stop offset="1" stop-color="#8a5312"/></linearGradient>
    <radialGradient id="ground" cx=".35" cy=".3"><stop offset="0" stop-color="#3f8f63"/><stop offset="1" stop-color="#123c2a"/></radialGradient>
  </defs>
  <circle cx="100" cy="100" r="94" fill="url(#rim)"/>
  <circle cx="100" cy="100" r="80" fill="url(#ground)" stroke="#7a4b10" stroke-width="3"/>
  <svg x="45" y="45" width="110" height="110" viewBox="0 0 512 512" color="#ffe29a">${emblem}</svg>
</svg>`;
