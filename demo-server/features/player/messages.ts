import type { Data, Demo, Feature, Player } from '../../feature';
import { languages } from '../../languages';

const HOUR = 60 * 60 * 1000;

const inEveryLanguage = ({ translationsOf }: Demo, text: string) =>
  Object.fromEntries(languages.map(({ slug }) => [slug, translationsOf(slug)[text] ?? text]));

const utc = (hoursAgo: number) => new Date(Date.now() - hoursAgo * HOUR).toISOString().slice(0, 19).replace('T', ' ');

/** What the brand writes to each player. */
export const messages: Feature = (demo) => {
  const { get, post, stateOf } = demo;
  const listOf = stateOf((_: Player) => createMessages(demo));

  get('/jsapi/user/notifications/list', ({ player }) => ({ notifications: player ? listOf(player) : [] }));

  post('/jsapi/user/notifications/set_viewed', ({ player, body }) => {
    for (const message of player ? listOf(player) : []) {
      if (body.notifications.includes(message._id)) message.viewed = true;
    }
    return { success: true };
  });
};

const createMessages = (demo: Demo): Data[] =>
  [
    {
      name: 'welcome-gift',
      text: 'Your welcome gift is waiting: 200 free spins',
      button: 'See my gifts',
      url: '/account/gifts',
      event: { type: 'casino' },
    },
    {
      name: 'midnight-race',
      text: 'The Midnight Race starts soon. 25,000 € are in the pot',
      button: 'Join the race',
      url: '/tournaments',
      event: { type: 'casino' },
      event_unixtime: 5 * HOUR,
    },
    {
      name: 'derby-night',
      text: 'Derby night: kick-off in a few hours',
      button: 'Place a bet',
      url: '/football',
      event: { type: 'sport' },
      event_unixtime: 3 * HOUR,
      viewed: true,
    },
  ].map(({ text, button, url, ...rest }, index) => ({
    _id: `message-${rest.name}`,
    viewed: false,
    created: utc(index * 9 + 1),
    text: inEveryLanguage(demo, text),
    button_text: inEveryLanguage(demo, button),
    button_url: url,
    m_button_url: url,
    ...rest,
  }));
