/*
 * Keeps a list of notifications for each player and offers routes to read it and to mark entries
 * as viewed. Other features add to it through sendMessage, which stores the message and emits it
 * to the player at once. Sample notifications and popups are registered as situations that can be
 * triggered by hand. Notifications pass through createRecord, which carries the text in every
 * language, whereas popups are translated to one language when triggered.
 */
import { randomUUID } from 'node:crypto';
import type { Data, Demo, Feature, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { memoize } from '../../memoize';
import { DAY, HOUR, utcText } from '../../time';

/** Sample popups with different content. */
const popups = [
  {
    name: 'Popup with a picture',
    title: 'A seat is waiting for you',
    text: 'The Grand Salon opens its high table tonight. Come and meet the dealers.',
    image_id: 'banner-salon.webp',
    button: { text: 'Take a seat', url: '/live-casino' },
  },
  {
    name: 'Popup that leads outside',
    title: 'Tell us what you think',
    text: 'Three questions, one minute: help us to make the next evening even better.',
    button: { text: 'Yes, I have a minute for three questions', url: 'https://velmora.example/survey' },
    is_external_link: true,
  },
  { name: 'Popup with a text only', title: 'Good to know', text: 'Our support now answers around the clock.' },
];

/** Sample notifications with different content. */
const notifications = [
  {
    title: 'Notification',
    name: 'dash',
    text: 'Thirty prizes every five minutes: join the dash',
    button: 'Play now',
    url: '/tournaments/five-minute-dash',
  },
  {
    title: 'Notification of the sportsbook',
    name: 'kick-off',
    text: 'Kick-off in ten minutes: the odds are moving',
    button: 'Place a bet',
    url: '/football',
    event: { type: 'sport' },
  },
  {
    title: 'Notification that stays in the list',
    name: 'friday-draw',
    text: 'The Friday draw gives a ticket for every €20 of bets in our games. You will find this message among your notifications as well',
    button: 'See my tickets',
    url: '/lotteries/friday-draw',
    keep_active: true,
  },
  {
    title: 'Notification that leads nowhere',
    name: 'maintenance',
    text: 'Short pause at 04:00: we polish the tables',
    button: 'OK',
  },
];

/**
 * Looks a string up in each language's translations and falls back to the English text. An object
 * is read by language code instead, so it needs an entry for every language.
 */
const inEveryLanguage = ({ translationsOf }: Demo, text: Message['text']) =>
  byLanguage((language) => (typeof text === 'string' ? (translationsOf(language)[text] ?? text) : text[language]));

/**
 * Memoized by demo so that sendMessage and the routes reach the same lists. A new stateOf on each
 * call would give them separate ones.
 */
const messagesOf = memoize((demo: Demo) => demo.stateOf((_: Player) => createMessages(demo)));

/** Sends a player a notification, which also stays in their list. */
export function sendMessage(demo: Demo, player: Player, message: Message) {
  // The random id replaces the one that createRecord builds from the name. The same kind of
  // message can be sent repeatedly, and set_viewed finds entries by id, so a shared id would mark
  // them all.
  const sent = { ...createRecord(demo, message), _id: `message-${randomUUID()}`, keep_active: true };
  messagesOf(demo)(player).unshift(sent);
  demo.emit('custom_notification', sent, { player });
}

/** Notifications and popups. */
export const messages: Feature = (demo) => {
  const { get, post, situations, translationsOf } = demo;
  const listOf = messagesOf(demo);

  // The list stores begins as an absolute time, and the remaining time is worked out anew for each
  // request. A start ten minutes ahead gives 600,000, a past one gives 0, and a message without
  // begins gets no value.
  get('/jsapi/user/notifications/list', ({ player }) => ({
    notifications: (player ? listOf(player) : []).map(({ begins, ...message }) => ({
      ...message,
      // The app expects the remaining time in ms.
      event_unixtime: begins && Math.max(begins - Date.now(), 0),
    })),
  }));

  post('/jsapi/user/notifications/set_viewed', ({ player, body }) => {
    for (const message of player ? listOf(player) : []) {
      // Changes the stored object itself, so later list requests return it as viewed.
      if (body.notifications.includes(message._id)) message.viewed = true;
    }
    return { success: true };
  });

  situations(
    'Messages',
    notifications.map(({ title, ...notification }) => ({
      title,
      event: 'custom_notification',
      data({ player }) {
        // The time in the id keeps repeated triggers of the same sample apart.
        const message = { ...createRecord(demo, notification), _id: `message-${notification.name}-${Date.now()}` };
        // Only samples with keep_active enter the list, and only for a signed-in player. The event
        // gets its data either way.
        if (player && notification.keep_active) listOf(player).unshift(message);
        return message;
      },
    })),
  );
  situations(
    'Messages',
    popups.map(({ name, title, text, button, ...rest }) => ({
      title: name,
      event: 'show_user_popup',
      data({ lang = 'en' }) {
        const t = (english: string) => translationsOf(lang)[english] ?? english;
        // Only the button's text is translated and its url is kept. A popup without a button stays
        // without one.
        return { ...rest, title: t(title), text: t(text), button: button && { ...button, text: t(button.text) } };
      },
    })),
  );
};

interface Message {
  name: string;
  /** An English text, or one for each language. */
  text: string | Record<string, string>;
  button: string;
  url?: string;
  event?: { type: string };
}

/**
 * Builds the data that the app receives. The rest of the message is spread last, so its own fields
 * win over the defaults: derby-night arrives as viewed and with the type sport, while dash keeps
 * viewed false and the type casino.
 */
const createRecord = (demo: Demo, { text, button, url, ...rest }: Message): Data => ({
  _id: `message-${rest.name}`,
  viewed: false,
  created: utcText(Date.now()),
  event: { type: 'casino' },
  text: inEveryLanguage(demo, text),
  button_text: inEveryLanguage(demo, button),
  button_url: url,
  m_button_url: url,
  ...rest,
});

/**
 * Creates a player's first messages. The index sets their age to 1, 10 and 19 hours, so the list
 * runs from newest to oldest, as it does when sendMessage puts new entries in front. The race
 * begins at the next midnight UTC: a list created at 18:00 UTC shows six hours left.
 */
const createMessages = (demo: Demo): Data[] =>
  [
    {
      name: 'free-spins',
      text: 'A gift is waiting for you: 30 free spins',
      button: 'See my gifts',
      url: '/account/promo/promotions',
      event: { type: 'casino' },
    },
    {
      name: 'midnight-race',
      text: 'The next Midnight Race starts soon. Over €25,000 are in the pot',
      button: 'Join the race',
      url: '/casino-promo/tournaments',
      event: { type: 'casino' },
      begins: Math.ceil(Date.now() / DAY) * DAY,
    },
    {
      name: 'derby-night',
      text: 'Derby night: kick-off in a few hours',
      button: 'Place a bet',
      url: '/football',
      event: { type: 'sport' },
      begins: Date.now() + 3 * HOUR,
      viewed: true,
    },
  ].map((message, index) => ({
    ...createRecord(demo, message),
    created: utcText(Date.now() - (index * 9 + 1) * HOUR),
  }));
