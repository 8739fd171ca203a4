import { isFormField, toFormField } from '@/_services/auth/registration/formFields';
import type { LoggedUser } from '@/_services/user/types';

type Player = LoggedUser | false;

/** Where the record keeps what the server asks for by another name. */
const recordKeys: Record<string, string | undefined> = {
  dateOfBirth: 'year',
  terms: 'terms_accepted',
  pep_hio_restriction: 'pep_hio_restriction_accepted',
};

const has = (names: string[] | undefined, name: string) => Boolean(names?.some((one) => toFormField(one) === name));

export const isRequiredField = (player: Player, name: string) => has((player || undefined)?.required_fields, name);
export const isFillRequiredField = (player: Player, name: string) =>
  has((player || undefined)?.fill_required_fields, name);

/** The player can't do anything about a name that no form knows. */
export const isFillable = (name: string) => isFormField(toFormField(name));

/** Whether the player's record lacks a value. */
export function isKeyEmpty(player: LoggedUser, key: string) {
  const value = (player as unknown as Record<string, unknown>)[key];
  return value === undefined || value === null || value === '';
}

export const isFieldEmpty = (player: LoggedUser, name: string) => isKeyEmpty(player, recordKeys[name] ?? name);

const consents = ['terms', 'pep_hio_restriction'];
const isFillRequiredFieldConstructor = (player: Player, name: string) =>
  isFillRequiredField(player, name) || consents.includes(name);

/** Nobody is led to the form for these, unless the server says that they have to be filled in. */
export const notAskedFor = ['password', 'curp', 'cpf'];

/** The form's fields, in the server's order: what it wants to be filled in, and what it requires and doesn't have. */
export function getMissingFields(player: Player) {
  if (!player) return [];
  const { required_fields: required = [], fill_required_fields: toFill = [] } = player;
  const names = [...new Set([...required, ...toFill].map(toFormField))];
  return names.filter(
    (name) =>
      isFormField(name) &&
      (isFillRequiredFieldConstructor(player, name) || (!notAskedFor.includes(name) && isFieldEmpty(player, name))),
  );
}
