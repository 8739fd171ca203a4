import type { Data, Feature } from '../../feature';
import type { Game } from '../games/catalogue';
import { providerName } from '../games/providers';
import { escapeHtml } from './pages';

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
const stories: Record<string, Story> = {
  'bastets-nine-lives': {
    top: '<h2>Nine lives, one temple</h2><p>Bastet guards the treasure of Bubastis, and she plays fair: whoever loses a round keeps a life. Nine of them lead to the free spins.</p>',
    bottom:
      '<h2>How to play</h2><ol><li>Set your bet.</li><li>Spin until the goddess blinks: she is wild.</li><li>Three temples open the free spins.</li></ol><p>New here? Read our <a href="/page/bettingrules">rules &amp; payouts</a>.</p>',
    pros: ['Free spins come often', 'A calm soundtrack', 'Plays well with one hand'],
    cons: ['The largest win needs patience', 'No jackpot'],
    ratings: { graphics: 90, sound: 80, features: 75, 'mobile play': 95, summary: 85 },
    pictures: ['cleopatras-cipher', 'book-of-whispers'],
  },
  'cookie-comet': {
    top: '<h2>A crash game that crumbles</h2><p>The comet rises, and so does your win. Take it before the cookie breaks!</p>',
    bottom: '<h2>A hint</h2><p>Set a goal before the start, and let the game cash out for you.</p>',
    pros: ['Rounds of ten seconds', 'Bets from 10 cents'],
    cons: ['It is hard to stop in time'],
    ratings: { graphics: 70, suspense: 95, summary: 75 },
    pictures: ['comet-chaser', 'candy-cane-lane'],
  },
};

/** What is written for search engines and those whom they send. */
export const seo: Feature = ({ get, catalogue }) => {
  get('/jsapi/demo_game/:slug/', ({ params, address }) => {
    const game = catalogue.find(params.slug);
    const story = stories[params.slug];
    return game && story ? pageOf(game, story, `${address}/media/n_thumbs/768x384`) : {};
  });
};

function pageOf({ name, provider, cover, volatility, minBet }: Game, story: Story, pictures: string): Data {
  const picture = (file: string, alt: string) => ({ image_url: `${pictures}/${file}.webp`, alt });
  return {
    content_top: escapeHtml(story.top),
    content_bottom: escapeHtml(story.bottom),
    information: [
      { label: 'Provider', value: providerName(provider) },
      { label: 'Type', value: 'Video slot' },
      { label: 'Volatility', value: `${volatility} of 5` },
      { label: 'Smallest bet', value: `€${(minBet / 100).toFixed(2)}` },
    ],
    overall_impression: story.ratings,
    game_pros: story.pros,
    game_cons: story.cons,
    images: [cover, ...story.pictures, 'arcade-aces'].map((file) => picture(file, file.replaceAll('-', ' '))),
    banner_image: picture('banner-welcome', `Play ${name}`),
  };
}
