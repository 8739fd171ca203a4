/*
 * Plays a support agent who answers by keywords. Messages of both sides pass through `add`, which
 * puts them at the front of the player's log, and the caller emits the new entry to that player.
 * The agent's first words come from a situation or from the widget's form; later ones answer the
 * `chat_push` command after a delay. The open flag of the conversation ties this together: it sets
 * the status of new entries and decides whether a delayed answer is still sent.
 */
import type { Data, Feature, Player, Session } from '../../feature';
import { playerOf } from '../../sessions';
import { utcText } from '../../time';

const AGENT = 'agent-clara';
/** Delay of the agent's replies in ms. */
const REPLY_DELAY = 1_500;

const greeting = 'Hello, this is Clara from Velmora. How can I help you?';

/** The agent's replies, by the keywords that trigger them. */
const answers: [RegExp, string][] = [
  [
    /pay ?out|withdraw|auszahl|retir|saque|出金/i,
    'Payouts take up to five minutes once your account is verified. You can follow yours in the cashier, under Transactions.',
  ],
  [
    /bonus|gift|bono|bônus|ボーナス/i,
    'Your gifts are waiting in the bottom bar, under Gifts. Shall I look at a certain one?',
  ],
  [
    /verif|document|documento|本人確認/i,
    'A photo of your identity card is enough. Please upload it in your profile, under Verification.',
  ],
  [
    /limit|break|grenze|pause|límite|limite|制限/i,
    'You can set your limits in the profile. If you would rather stop for a while, I can help you with that, too.',
  ],
  [/thank|danke|gracias|obrigad|ありがとう/i, 'You are welcome! Is there anything else?'],
];
const defaultReply = 'Let me have a look. Could you tell me a little more?';

/**
 * One per player. The functions below change it in place, so they rely on `conversationOf` giving
 * the same object for a player each time.
 */
interface Conversation {
  isOpen: boolean;
  /** The newest first. */
  logs: Data[];
}

/** The support chat with a simulated agent. Players can write once the agent has started a conversation. */
export const agent: Feature = (demo) => {
  const { command, emit, stateOf, situations, translationsOf, outside, players } = demo;
  let count = 0;

  const conversationOf = stateOf((_: Player): Conversation => ({ isOpen: false, logs: [] }));

  // `isReply` is true for what the player writes and false for the agent's words. One counter
  // numbers the messages of all players, so ids don't repeat between conversations.
  function add(player: Player, text: string, isReply: boolean) {
    const conversation = conversationOf(player);
    const entry = {
      _id: `message-${++count}`,
      date: utcText(Date.now()),
      is_reply: isReply,
      message: { type: 'text', text },
      session_status: conversation.isOpen ? 'open' : '',
      session_closed_at: null,
      ...(isReply ? { receiver: AGENT } : { sender: AGENT, receiver: AGENT }),
    };
    conversation.logs.unshift(entry);
    return entry;
  }

  // The English text is the key of its translation and is used as it is when the player's language
  // has none.
  function say(player: Player, text: string) {
    return add(player, translationsOf(player.record.lang)[text] ?? text, false);
  }

  function startConversation(player: Player) {
    const conversation = conversationOf(player);
    if (conversation.isOpen) return say(player, defaultReply);
    // Set before the greeting is added, since `add` reads the flag to mark the entry as open.
    conversation.isOpen = true;
    emit('session-opened', {}, { player });
    return say(player, greeting);
  }

  function endConversation(player: Player) {
    const conversation = conversationOf(player);
    conversation.isOpen = false;
    const session_closed_at = utcText(Date.now());
    // Changes the logged entries themselves, so a history sent later shows the old messages as
    // closed, with the same closing time.
    for (const entry of conversation.logs) Object.assign(entry, { session_status: '', session_closed_at });
  }

  command('chat_history', (_, { player }) => {
    if (player) emit('history', { logs: conversationOf(player).logs }, { player });
  });

  command('chat_push', ({ message, receiver }, { player }) => {
    const text = String(message?.text ?? '').slice(0, 2_000);
    if (!player || !text.trim() || (receiver && receiver !== AGENT)) return;
    emit('chat', add(player, text, true), { player });
    // The first match wins, so the order of `answers` counts: "bonus payout" gets the text on
    // payouts, not the one on gifts. Without a match, the empty array lets `defaultReply` step in.
    const [, answer = defaultReply] = answers.find(([keywords]) => keywords.test(text)) ?? [];
    setTimeout(() => {
      // Checked when the delay is over, so a conversation that ended meanwhile gets no late
      // answer.
      if (conversationOf(player).isOpen) emit('chat', say(player, answer), { player });
    }, REPLY_DELAY).unref();
  });

  // Called by the form of the chat widget, to continue in the app's own chat.
  outside.post('/support/call', ({ body }) => {
    const user = new URLSearchParams(String(body)).get('user');
    const player = players.find(({ record }) => record._id === user);
    if (player) emit('chat', startConversation(player), { player });
    return { isCalled: Boolean(player) };
  });

  const withPlayer = (callback: (player: Player) => Data | undefined) => (session: Session) =>
    callback(playerOf(session));
  situations('Support chat', [
    { title: 'The agent writes', event: 'chat', data: withPlayer(startConversation) },
    {
      title: 'The agent ends the conversation',
      event: 'finalize-chat',
      run: withPlayer((player) => void endConversation(player)),
    },
    { title: 'The conversation opens', event: 'session-opened' },
    { title: 'The app asks for what was said before', event: 'open_chat_session' },
    {
      title: 'Send the history again',
      event: 'history',
      data: withPlayer((player) => ({ logs: conversationOf(player).logs })),
    },
  ]);
};
