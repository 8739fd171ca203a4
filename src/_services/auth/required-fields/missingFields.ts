import type { LoggedUser } from '@/_services/user/types';
import { isFormField, toFormField } from '../registration/formFields';

type Player = LoggedUser | false;

/** Field names that differ between the server's list and the player's record. */
const recordKeys: Record<string, string | undefined> = {
  dateOfBirth: 'year',
  terms: 'terms_accepted',
  pep_hio_restriction: 'pep_hio_restriction_accepted',
};

const has = (names: string[] | undefined, name: string) => Boolean(names?.some((one) => toFormField(one) === name));

export const isRequiredField = (player: Player, name: string) => has((player || undefined)?.required_fields, name);
export const isFillRequiredField = (player: Player, name: string) =>
  has((player || undefined)?.fill_required_fields, name);

/** Returns whether the form has a control for the field. */
export const isFillable = (name: string) => isFormField(toFormField(name));

/** Returns whether the field is empty in the player's record. */
export function isKeyEmpty(player: LoggedUser, key: string) {
  const value = (player as unknown as Record<string, unknown>)[key];
  return value === undefined || value === null || value === '';
}

export const isFieldEmpty = (player: LoggedUser, name: string) => isKeyEmpty(player, recordKeys[name] ?? name);

const consents = ['terms', 'pep_hio_restriction'];
const isFillRequiredFieldConstructor = (player: Player, name: string) =>
  isFillRequiredField(player, name) || consents.includes(name);

/** Only asked for if the server lists them in `fill_required_fields`. */
export const neverRequired = ['password', 'curp', 'cpf'];

/**
 * Returns the fields to ask for, in the server's order: those in `fill_required_fields`, and required ones that are
 * empty.
 */
export function getMissingFields(player: Player) {
  if (!player) return [];
  const { required_fields: required = [], fill_required_fields: toFill = [] } = player;
  const names = [...new Set([...required, ...toFill].map(toFormField))];
  return names.filter(
    (name) =>
      isFormField(name) &&
      (isFillRequiredFieldConstructor(player, name) || (!neverRequired.includes(name) && isFieldEmpty(player, name))),
  );
}
