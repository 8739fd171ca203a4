/*
 * Tests how the chat's messages are merged, confirmed, closed and resent. The first two tables
 * call the reducer alone; the others run it together with `pushChatSaga`, so one dispatched
 * history passes through the saga's follow-up actions as well. Messages are named by single
 * letters, and the expected order is written as a string of these ids, such as `abc`.
 */
import { channel, type Saga } from 'redux-saga';
import { setContext } from 'redux-saga/effects';
import type { RootState } from '@/app/state';
import { startSlices } from '@/testing/startSlices';
import { pushChatMessage, wsSendChatMessage, wsSetChatFinalize, wsSetChatHistory, wsSetChatStart } from './actions';
import { type PushChatLogEntry, pushChatLogEntry } from './records';
import { pushChatReducer } from './reducer';
import { pushChatSaga } from './sagas';
import { getChatMessagesUnreadSize } from './selectors';
import { pushChatState } from './types';

/**
 * Goes through the `pushChatLogEntry` reader, so that fields left out get its defaults, such as a
 * false `session_status`. The text defaults to the id, which lets a sent text 'b' match the entry
 * `b`.
 */
const createEntry = (id: string, is_reply = false, text = id) =>
  pushChatLogEntry({ _id: id, date: '2026-03-05 09:07:00', is_reply, message: { type: 'text', text } });
/** Returns the order of the messages and the number of unread ones after these lists of entries. */
const receive = (...lists: [logs: PushChatLogEntry[], isRead?: boolean][]) => {
  // Each list is applied to the result of the one before. A second element `true` marks a list as
  // history.
  const pushChat = lists.reduce((state, list) => pushChatReducer(state, pushChatMessage(...list)), pushChatState);
  return {
    order: pushChat.messages.map((entry) => ('message' in entry ? entry.message.id : 'closed')).join(''),
    unread: getChatMessagesUnreadSize()({ pushChat } as RootState),
  };
};

// The server sends the newest first.
const [a, b, c, d] = [createEntry('a'), createEntry('b', true), createEntry('c'), createEntry('d')];
/**
 * The hour identifies the conversation, because the reducer compares closing dates to tell whether
 * two entries belong to the same one.
 */
const ended = (hour: string) => ({ session_status: false, session_closed_at: `2026-03-05 ${hour}:00:00` });

// In the last case `a` and `b` are known, while `d` and `c` come before them in the history. They
// are therefore newer than all entries and count as missed: 2 unread. In the case before it, `b`
// and `a` are older than the known `c`, so they are inserted in front of it as read.
it.each<[string, Parameters<typeof receive>, { order: string; unread: number }]>([
  ['a history in chronological order, as read', [[[c, b, a], true]], { order: 'abc', unread: 0 }],
  ['a live message after the history', [[[b, a], true], [[c]]], { order: 'abc', unread: 1 }],
  ['a repeated message once', [[[c]], [[c]]], { order: 'c', unread: 1 }],
  ['a history that arrives after a live message', [[[c]], [[c, b, a], true]], { order: 'abc', unread: 1 }],
  [
    'messages missed during a lost connection as unread',
    [
      [[b, a], true],
      [[d, c, b, a], true],
    ],
    { order: 'abcd', unread: 2 },
  ],
])('lists %s', (_, lists, expected) => {
  expect(receive(...lists)).toEqual(expected);
});

// 'b &amp;amp; b' is unescaped before it is compared. In the second case 'b' equals neither
// waiting text, so the live message confirms the oldest, 'damn'. A history has no such fallback,
// so 'hi' keeps waiting in the third.
it.each<[string, string[], Parameters<typeof pushChatMessage>, string[]]>([
  ['until the server returns it', ['hi', 'b & b'], [[createEntry('b', true, 'b &amp; b')]], ['hi']],
  ['until the server returns it with another text', ['damn', 'hi'], [[b]], ['hi']],
  ['if the history doesn’t contain it', ['hi'], [[c, b, a], true], ['hi']],
])('keeps a sent message in the queue %s', (_, texts, entries, waiting) => {
  const written = texts.reduce((state, text) => pushChatReducer(state, wsSendChatMessage(text)), pushChatState);
  expect(pushChatReducer(written, pushChatMessage(...entries)).waiting.map(({ text }) => text)).toEqual(waiting);
});

// In the first case the list is `a|` after the live end, and the history makes it `a|c`. The
// closing date of `c` equals that of `a`, so the old end is removed and a new one added: `ac|`. In
// the last case the dates differ (10 and 11), so both ends stay: `a|c|`.
it.each<[string, PushChatLogEntry[], PushChatLogEntry[], string]>([
  [
    'if its last message arrives after the end',
    [a],
    [
      { ...c, ...ended('10') },
      { ...a, ...ended('10') },
    ],
    'ac|',
  ],
  ['if all its messages arrive after the end', [], [{ ...a, ...ended('10') }], 'a|'],
  [
    'that follows another one',
    [{ ...a, ...ended('10') }],
    [
      { ...c, ...ended('11') },
      { ...a, ...ended('10') },
    ],
    'a|c|',
  ],
])('shows the end of a conversation once %s', (_, before, logs, expected) => {
  const { dispatch, state } = startSlices({ pushChat: pushChatReducer }, [pushChatSaga]);
  dispatch(pushChatMessage(before));
  // Ends the conversation live, without a date, before the history arrives.
  dispatch(wsSetChatFinalize());
  dispatch(wsSetChatHistory({ logs }));
  const { messages } = state().pushChat;
  expect(messages.map((entry) => ('message' in entry ? entry.message.id : '|')).join('')).toBe(expected);
});

// A date as text and one in milliseconds must give the same moment, read as UTC. Months count from
// 0 in `Date.UTC`, so 2 is March.
it.each(['2026-03-05 09:00:00', Date.UTC(2026, 2, 5, 9)])(
  'shows when a conversation ended: %s',
  (session_closed_at) => {
    const { dispatch, state } = startSlices({ pushChat: pushChatReducer }, [pushChatSaga]);
    // The empty `message` is needed, because the saga drops entries without one.
    dispatch(wsSetChatHistory({ logs: [pushChatLogEntry({ _id: 'a', message: {}, session_closed_at })] }));
    expect(state().pushChat.messages.at(-1)).toMatchObject({ serviceMessage: { date: Date.UTC(2026, 2, 5, 9) } });
  },
);

/**
 * Jest moves `jest.mock` to the top and lets its factory use only outside variables whose names
 * start with `mock`. The variable is read when the channel is requested, so each test can assign a
 * new one.
 */
let mockConnections = channel<true>();
jest.mock('@/core/realtime/newConnections', () => ({ createConnectionChannel: () => mockConnections }));

it.each<[string, PushChatLogEntry[], string[]]>([
  ['an empty history', [], ['b']],
  ['a history that contains it', [b, a], []],
])('resends a message after a reconnect only if it is missing in %s', (_, logs, expected) => {
  // Must be assigned before the saga starts, because the saga asks for its channel right then.
  mockConnections = channel();
  const send = jest.fn();
  const withSocket: Saga = function* () {
    // Has to precede the chat's saga, whose watchers inherit the context and take the socket from
    // it.
    yield setContext({ ws: () => ({ send }) });
    yield* pushChatSaga();
  };
  const { dispatch } = startSlices({ pushChat: pushChatReducer }, [withSocket]);
  // Sets `historyLoaded`, without which the reconnect would be ignored.
  dispatch(wsSetChatStart());
  dispatch(wsSendChatMessage('b'));
  mockConnections.put(true);
  // Forgets the history requests and the first sending of `b`, so that only a resent message is
  // counted.
  send.mockClear();
  // Even an empty history is put as `pushChatMessage`, which is what `resendLostMessages` waits
  // for.
  dispatch(wsSetChatHistory({ logs }));
  expect(send.mock.calls.map(([{ data }]) => data.message.text)).toEqual(expected);
});
