import { escapedText, flag, list, number, type Read, record, text } from '@/core/http/readers';

/** A friend who has registered with the player's link. */
const referee = record({
  nick: escapedText(),
  date: text(''),
  /** The bonus for this friend, in hundredths. */
  total: number(0),
});
export type Referee = Read<typeof referee>;

export const serverFriendBonus = record({
  /** Whether the player may share the link. */
  active: flag(false),
  link: text(''),
  total: number(0),
  banner: text(''),
  referees: list(referee),
});
export type ServerFriendBonus = Read<typeof serverFriendBonus>;
