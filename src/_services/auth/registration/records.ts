import { byKey, flag, list, optional, type Read, record, text } from '@/core/http/readers';
import { socialNetwork } from '@/core/init-data/records';

/** Configuration of the registration form. */
export const registrationConstructor = record({
  /** Field names by registration type and step. */
  form: optional(byKey(list(list(record({ name: text('') }))))),
  /** The registration type selected by default. */
  form_priority: optional(text()),
  currency_preset: optional(text()),
  CURRENCY_LIST: optional(list(text())),
  /** Countries whose phone numbers are allowed. Empty: all. */
  geo_phone_codes: optional(list(text())),
  suggested_email_domains: optional(list(text())),

  is_social_reg: optional(flag()),
  social_auth_networks: optional(list(socialNetwork)),

  /** File name of the image. */
  banner: optional(text()),
  banner_title: optional(text()),
  description: optional(list(record({ title: optional(text()), subtitle: optional(text()) }))),
  /** Name of a theme gradient. */
  banner_background: optional(text()),
});
export type RegistrationConstructor = Read<typeof registrationConstructor>;
