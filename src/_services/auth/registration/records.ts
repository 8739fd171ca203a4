import { asSent, byKey, flag, list, optional, type Read, record, text } from '@/core/http/readers';

/** The server's plan of the form. */
export const registrationConstructor = record({
  /** For each registration type its steps, for each step its fields. */
  form: optional(byKey(list(list(record({ name: text() }))))),
  /** The type that the page opens with. */
  form_priority: optional(text()),
  currency_preset: optional(text()),
  CURRENCY_LIST: optional(list(text())),
  /** The countries whose phones may register; all of them when empty. */
  geo_phone_codes: optional(list(text())),
  suggested_email_domains: optional(list(text())),

  is_social_reg: optional(flag()),
  social_auth_networks: asSent(),

  // The banner above the form.
  /** File name of the picture. */
  banner: optional(text()),
  banner_title: optional(text()),
  description: optional(list(record({ title: optional(text()), subtitle: optional(text()) }))),
  /** Name of a gradient of the theme. */
  banner_background: optional(text()),
});
export type RegistrationConstructor = Read<typeof registrationConstructor>;
