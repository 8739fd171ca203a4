import type { Player } from '../../feature';

/** Normalize what the user typed. */
export const emailOf = (text: unknown) => String(text).trim().toLowerCase();
export const phoneOf = (text: unknown) => `+${String(text).replace(/\D/g, '')}`;

/** Normalizes an e-mail address or a phone number. */
export const loginOf = (text: unknown) => (String(text).includes('@') ? emailOf(text) : phoneOf(text));

export const findByEmail = (players: Player[], email: unknown) =>
  players.find(({ record }) => record.email && record.email === emailOf(email));

/** The phone number of the player's registration, and those confirmed since. */
export const phonesOf = ({ record }: Player): string[] => [record.phone, ...record.confirmed_phones];

/**
 * Finds a player by the e-mail address or phone number typed to sign in. Other players may have added the number of
 * somebody's registration, so registrations come first.
 */
export function findPlayer(players: Player[], typed: unknown) {
  const login = loginOf(typed);
  return (
    players.find((player) => [player.login, player.record.email, player.record.phone].includes(login)) ??
    players.find((player) => player.record.confirmed_phones.includes(login))
  );
}
