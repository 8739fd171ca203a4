import type { LoggedUser } from '@/_services/user/types';
import { formNames, isFormField } from '../registration/formFields';

type Player = LoggedUser | false;

/** Server fields that have another name in the form. The country's name and code are one field. */
export const requiredFieldNames: typeof formNames = { ...formNames, address_country_iso: 'address_country' };

/** Called by all functions with a parameter `name`, so they accept the field's server name and its form name. */
const toFormField = (serverField: string) => requiredFieldNames[serverField] ?? serverField;

/** Keys in the player's record for fields that have another name in the form. */
const recordKeys: Record<string, string | undefined> = {
  // The record has the date as `day`, `month` and `year`.
  dateOfBirth: 'year',
  terms: 'terms_accepted',
};

/** Fields that the player's record needn't contain. They are missing only if `fill_required_fields` lists them. */
const unrecordedFields = ['password', 'curp', 'cpf', 'bonus_code', 'captcha', 'subscribed', 'pep_hio_restriction'];

const includesField = (name: string, names: string[] = []) => names.map(toFormField).includes(toFormField(name));

/** Returns whether the account must have a value for the field. */
export const isRequiredField = (player: Player, name: string) => player && includesField(name, player.required_fields);

/** Returns whether the player still has to fill in the field, even if the player's record has a value for it. */
export const isFillRequiredField = (player: Player, name: string) =>
  player && includesField(name, player.fill_required_fields);

/** Returns whether the form has a control for the field. */
export const isFillable = (name: string) => isFormField(toFormField(name));

/** Returns whether the player's record has no value under the key. */
export function isKeyEmpty(player: LoggedUser, key: string) {
  const value = (player as unknown as Record<string, unknown>)[key];
  return value === undefined || value === null || value === '';
}

/** Returns whether the player's record lacks a value that it should contain for the field. */
export function isFieldEmpty(player: LoggedUser, name: string) {
  const field = toFormField(name);
  return !unrecordedFields.includes(field) && isKeyEmpty(player, recordKeys[field] ?? field);
}

const isMissing = (player: LoggedUser, name: string) => isFillRequiredField(player, name) || isFieldEmpty(player, name);

/** The form always asks for these fields again. */
const consents = ['terms', 'pep_hio_restriction'];

/** Returns the fields of the form, in the server's order: those that are missing, and required consents. */
export function getMissingFields(player: Player) {
  if (!player) return [];
  const { required_fields: required = [], fill_required_fields: toFill = [] } = player;
  const names = [...new Set([...required, ...toFill].map(toFormField))];
  return names.filter((name) => isFormField(name) && (isMissing(player, name) || consents.includes(name)));
}

/** Returns whether no field is missing. Consents that the player has already given count as filled in. */
export const isAccountComplete = (player: LoggedUser) =>
  !getMissingFields(player).some((name) => isMissing(player, name));
