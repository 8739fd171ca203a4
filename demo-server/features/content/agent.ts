import type { Data, Feature, Player } from '../../feature';
import { utcText } from '../../time';

const AGENT = 'agent-clara';
const TYPING = 1_500;

const greeting = 'Hello, this is Clara from Velmora. How can I help you?';

/** What the agent knows something about, by the words that she listens for. */
const answers: [RegExp, string][] = [
  [
    /pay ?out|withdraw|auszahl|retir|saque|出金/i,
    'Payouts take up to five minutes. You can follow yours in the cashier, under Transactions.',
  ],
  [/bonus|gift|bono|bônus|ボーナス/i, 'Your gifts are waiting in the menu under Promo. Shall I look at a certain one?'],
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
const noIdea = 'Let me have a look. Could you tell me a little more?';

interface Conversation {
  isOpen: boolean;
  /** The newest first, as the platform sends it. */
  logs: Data[];
}

/** The support chat, with an agent who answers. Only she begins a conversation. */
export const agent: Feature = (demo) => {
  const { command, emit, stateOf, situations, translationsOf, outside, players } = demo;
  let count = 0;

  const conversationOf = stateOf((_: Player): Conversation => ({ isOpen: false, logs: [] }));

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

  function say(player: Player, text: string) {
    const own = translationsOf(player.record.lang)[text] ?? text;
    return add(player, own, false);
  }

  function begin(player: Player) {
    const conversation = conversationOf(player);
    if (conversation.isOpen) return say(player, noIdea);
    conversation.isOpen = true;
    emit('session-opened', {}, { player });
    return say(player, greeting);
  }

  function end(player: Player) {
    const conversation = conversationOf(player);
    conversation.isOpen = false;
    const session_closed_at = utcText(Date.now());
    for (const entry of conversation.logs) Object.assign(entry, { session_status: '', session_closed_at });
  }

  command('chat_history', (_, { player }) => {
    if (player) emit('history', { logs: conversationOf(player).logs }, { player });
  });

  command('chat_push', ({ message }, { player }) => {
    const text = String(message?.text ?? '').slice(0, 2_000);
    if (!player || !text.trim()) return;
    emit('chat', add(player, text, true), { player });
    const [, answer = noIdea] = answers.find(([words]) => words.test(text)) ?? [];
    setTimeout(() => {
      if (conversationOf(player).isOpen) emit('chat', say(player, answer), { player });
    }, TYPING).unref();
  });

  // The form of the chat widget can hand a player over to the app's own chat.
  outside.post('/support/call', ({ body }, reply) => {
    const user = new URLSearchParams(String(body)).get('user');
    const player = players.find(({ record }) => record._id === user);
    if (player) emit('chat', begin(player), { player });
    // The form stands in a page of the app's own making, which has no origin.
    reply.header('Access-Control-Allow-Origin', '*');
    return { isCalled: Boolean(player) };
  });

  const withPlayer = (tell: (player: Player) => Data | undefined) => (session: { player?: Player }) =>
    session.player && tell(session.player);
  situations('Support chat', [
    { title: 'The agent writes', event: 'chat', data: withPlayer(begin) },
    { title: 'The agent ends the conversation', event: 'finalize-chat', run: withPlayer((player) => void end(player)) },
    { title: 'The conversation opens', event: 'session-opened' },
    { title: 'The app asks for what was said before', event: 'open_chat_session' },
    {
      title: 'Send the history again',
      event: 'history',
      data: withPlayer((player) => ({ logs: conversationOf(player).logs })),
    },
  ]);
};
