import { flag, id, list, optional, type Read, record, text } from '@/core/http/readers';

export const pushChatLogEntry = record({
  _id: text(''),
  /** Date and time, separated by a space. */
  date: text(''),
  /** Written by the player. */
  is_reply: flag(false),
  message: optional(record({ type: text(''), text: text(''), html: text('') })),
  /** Whether the message's conversation is still open. */
  session_status: flag(false),
  session_closed_at: optional(text()),
  /** Id of the agent, in messages from the history. */
  receiver: id(),
  /** Id of the agent, in live messages. */
  sender: id(),
});
export type PushChatLogEntry = Read<typeof pushChatLogEntry>;

/** Messages, newest first. */
export const pushChatHistory = record({ logs: list(pushChatLogEntry) });
