import type { LoggedUser } from '@/_services/user/types';
import { formNames, isFormField } from '../registration/formFields';

type Player = LoggedUser | false;

/** Server fields that have another name in the form. */
export const requiredFieldNames: typeof formNames = { ...formNames, address_country_iso: 'address_country' };

/** Also accepts form names, as the functions below do. */
const toFormField = (serverField: string) => requiredFieldNames[serverField] ?? serverField;

const recordKeys: Record<string, string | undefined> = {
  // The record has the date as `day`, `month` and `year`.
  dateOfBirth: 'year',
  terms: 'terms_accepted',
};

/** Fields that the player's record needn't contain. */
const unrecordedFields = ['password', 'curp', 'cpf', 'bonus_code', 'captcha', 'subscribed', 'pep_hio_restriction'];

const includesField = (name: string, names: string[] = []) => names.map(toFormField).includes(toFormField(name));

export const isRequiredField = (player: Player, name: string) => player && includesField(name, player.required_fields);

/** Can be true even if the player's record has a value for the field. */
export const isFillRequiredField = (player: Player, name: string) =>
  player && includesField(name, player.fill_required_fields);

export const isFillable = (name: string) => isFormField(toFormField(name));

export function isKeyEmpty(player: LoggedUser, key: string) {
  const value = (player as unknown as Record<string, unknown>)[key];
  return value === undefined || value === null || value === '';
}

export function isFieldEmpty(player: LoggedUser, name: string) {
  const field = toFormField(name);
  return !unrecordedFields.includes(field) && isKeyEmpty(player, recordKeys[field] ?? field);
}

const isMissing = (player: LoggedUser, name: string) => isFillRequiredField(player, name) || isFieldEmpty(player, name);

/** The form always asks for these fields again. */
const consents = ['terms', 'pep_hio_restriction'];

export function getMissingFields(player: Player) {
  if (!player) return [];
  const { required_fields: required = [], fill_required_fields: toFill = [] } = player;
  const names = [...new Set([...required, ...toFill].map(toFormField))];
  return names.filter((name) => isFormField(name) && (isMissing(player, name) || consents.includes(name)));
}

/** Consents that the player has already given count as filled in. */
export const isAccountComplete = (player: LoggedUser) =>
  !getMissingFields(player).some((name) => isMissing(player, name));
