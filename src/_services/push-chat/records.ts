import { flag, list, optional, type Read, record, text } from '@/core/http/readers';

/** A message in the server's log. */
export const pushChatLogEntry = record({
  _id: text(),
  /** Date and time, separated by a space. */
  date: text(),
  /** Written by the player. */
  is_reply: flag(),
  message: optional(record({ type: text(), text: text(), html: text() })),
  /** Set while the conversation is open. */
  session_status: flag(),
  session_closed_at: optional(text()),
  /** The agent's id, in entries of the history. */
  receiver: text(),
  /** The agent's id, in live entries. */
  sender: text(),
});
export type PushChatLogEntry = Read<typeof pushChatLogEntry>;

/** Messages, newest first. */
export const pushChatHistory = record({ logs: list(pushChatLogEntry) });
