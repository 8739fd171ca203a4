/*
 * Builds the search engine content of game pages behind two endpoints: a general one that echoes
 * the address and language of the query, and one for a single game. The latter looks up the slug
 * both in the catalogue and in the stories written here, then joins the two into a record,
 * translated for the caller and with image links under the address of the call.
 */
import type { GameSeoRecord } from '@/_services/game/seo/records';
import { escapeHtml } from '../../escapeHtml';
import type { Call, Data, Feature } from '../../feature';
import type { Game } from '../games/catalogue';
import { providerName } from '../games/providers';
import { seoTexts } from './seoTexts';

/** Marketing content about a game. */
interface Story {
  top: string;
  bottom: string;
  pros: string[];
  cons: string[];
  /**
   * Scores by translated label; the key summary is the same in each language.
   */
  ratings: Record<string, number>;
  /** Games whose covers are shown, too. */
  pictures: string[];
}

/** The games that have content for search engines. */
const storiesIn = (t: Call['t']): Record<string, Story> => ({
  'bastets-nine-lives': {
    top: t(
      '<h2>Nine lives, one temple</h2><p>Bastet guards the treasure of Bubastis, and she plays fair: whatever she lays side by side is yours.</p>',
    ),
    bottom: t(
      '<h2>How to play</h2><ol><li>Set your bet.</li><li>Spin: the same symbol on three reels in a row, from the left on, wins.</li><li>Four reels pay more, and five the most.</li></ol><p>New here? Read our <a href="/page/bettingrules">rules &amp; payouts</a>.</p>',
    ),
    pros: [t('No lines to learn'), t('A calm soundtrack'), t('Plays well with one hand')],
    cons: [t('The largest win needs patience'), t('No jackpot')],
    ratings: { [t('graphics')]: 90, [t('sound')]: 80, [t('features')]: 75, [t('mobile play')]: 95, summary: 85 },
    pictures: ['cleopatras-cipher', 'book-of-whispers'],
  },
  'cookie-comet': {
    top: t(
      '<h2>A comet that crumbles</h2><p>It crosses the night, and cookies rain on the reels. Catch them before the milk gets cold!</p>',
    ),
    bottom: t('<h2>A hint</h2><p>Set a goal before the start, and leave the game once you have reached it.</p>'),
    pros: [t('Rounds of a few seconds'), t('Plays well with one hand')],
    cons: [t('It is hard to stop in time')],
    ratings: { [t('graphics')]: 70, [t('suspense')]: 95, summary: 75 },
    pictures: ['comet-chaser', 'candy-cane-lane'],
  },
});

/** Content for search engines. */
export const seo: Feature = ({ get, catalogue, translate }) => {
  // The English strings passed to t are the keys of these texts, so a change of wording has to be
  // made in both modules.
  translate(seoTexts);
  get('/jsapi/seo_data', ({ query }) => ({ title: 'Velmora', url: query.url, lang: query.lang }));

  get('/jsapi/demo_game/:slug/', (call) => {
    const game = catalogue.find(call.params.slug);
    const story = storiesIn(call.t)[call.params.slug];
    // A slug needs both a catalogue entry and a story; otherwise the answer is an empty object
    // rather than an error.
    return game && story ? pageOf(game, story, call) : {};
  });
};

function pageOf({ name, provider, cover, volatility, minBet }: Game, story: Story, { address, lang, t }: Call): Data {
  const picture = (file: string, alt: string) => ({
    image_url: `${address}/media/n_thumbs/768x384/${file}.webp`,
    alt,
  });
  // The number goes in after the translation, so that a language can place it freely: 3 becomes "3
  // of 5" or "3 von 5". minBet counts hundredths of a euro, so 20 is shown as 0.20 in the format
  // of lang. File names double as alternative texts, with spaces for hyphens.
  return {
    content_top: escapeHtml(story.top),
    content_bottom: escapeHtml(story.bottom),
    information: [
      { label: t('Provider'), value: providerName(provider) },
      { label: t('Type'), value: t('Video slot') },
      { label: t('Volatility'), value: t('{{number}} of 5').replace('{{number}}', String(volatility)) },
      {
        label: t('Smallest bet'),
        value: (minBet / 100).toLocaleString(lang, { style: 'currency', currency: 'EUR' }),
      },
    ],
    overall_impression: story.ratings,
    game_pros: story.pros,
    game_cons: story.cons,
    images: [cover, ...story.pictures, 'arcade-aces'].map((file) => picture(file, file.replaceAll('-', ' '))),
    banner_image: picture('banner-welcome', name),
  } satisfies Partial<GameSeoRecord>;
}
