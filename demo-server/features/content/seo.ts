import type { Call, Data, Feature } from '../../feature';
import type { Game } from '../games/catalogue';
import { providerName } from '../games/providers';
import { escapeHtml } from './pages';
import { seoTexts } from './seoTexts';

interface Story {
  top: string;
  bottom: string;
  pros: string[];
  cons: string[];
  ratings: Record<string, number>;
  /** Other games that look like it. */
  pictures: string[];
}

/** What there is to tell visitors about a game, for those that have a page of their own. */
const storiesIn = (t: Call['t']): Record<string, Story> => ({
  'bastets-nine-lives': {
    top: t(
      '<h2>Nine lives, one temple</h2><p>Bastet guards the treasure of Bubastis, and she plays fair: whoever loses a round keeps a life. Nine of them lead to the free spins.</p>',
    ),
    bottom: t(
      '<h2>How to play</h2><ol><li>Set your bet.</li><li>Spin until the goddess blinks: she is wild.</li><li>Three temples open the free spins.</li></ol><p>New here? Read our <a href="/page/bettingrules">rules &amp; payouts</a>.</p>',
    ),
    pros: [t('Free spins come often'), t('A calm soundtrack'), t('Plays well with one hand')],
    cons: [t('The largest win needs patience'), t('No jackpot')],
    ratings: { [t('graphics')]: 90, [t('sound')]: 80, [t('features')]: 75, [t('mobile play')]: 95, summary: 85 },
    pictures: ['cleopatras-cipher', 'book-of-whispers'],
  },
  'cookie-comet': {
    top: t(
      '<h2>A crash game that crumbles</h2><p>The comet rises, and so does your win. Take it before the cookie breaks!</p>',
    ),
    bottom: t('<h2>A hint</h2><p>Set a goal before the start, and let the game cash out for you.</p>'),
    pros: [t('Rounds of ten seconds'), t('Bets from 10 cents')],
    cons: [t('It is hard to stop in time')],
    ratings: { [t('graphics')]: 70, [t('suspense')]: 95, summary: 75 },
    pictures: ['comet-chaser', 'candy-cane-lane'],
  },
});

/** What is written for search engines and those whom they send. */
export const seo: Feature = ({ get, catalogue, translate }) => {
  translate(seoTexts);
  get('/jsapi/seo_data', ({ query }) => ({ title: 'Velmora', url: query.url, lang: query.lang }));

  get('/jsapi/demo_game/:slug/', (call) => {
    const game = catalogue.find(call.params.slug);
    const story = storiesIn(call.t)[call.params.slug];
    return game && story ? pageOf(game, story, call) : {};
  });
};

function pageOf({ name, provider, cover, volatility, minBet }: Game, story: Story, { address, lang, t }: Call): Data {
  const picture = (file: string, alt: string) => ({
    image_url: `${address}/media/n_thumbs/768x384/${file}.webp`,
    alt,
  });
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
  };
}
