import { accountErrors, userRecord } from '@/_services/user/records';
import { flag, number, optional, type Read, record, text } from '@/core/http/readers';
import { initDataChange } from '@/core/init-data/records';

const signInFields = {
  user: optional(userRecord),
  redirect_url: optional(text()),
  init_data_change: initDataChange,
};
export const signInResponse = record(signInFields);
export type SignInResponse = Read<typeof signInResponse>;

const smsResult = record({
  success: flag(false),
  data: optional(
    record({
      error_code: optional(text()),
      label_type: optional(text()),
      call_allowed: optional(flag()),
      /** In seconds. */
      send_delay: optional(number()),
      /** Error texts by field name. `record` keeps fields that it doesn't list. */
      errors: optional(record({})),
    }),
  ),
});

/** Response to a sign-in or registration, successful or not. */
export const signInOrErrors = record({
  ...signInFields,
  /** Site key, if the server requires a reCAPTCHA token. */
  google_captcha_key: optional(text()),
  sms_result: optional(smsResult),
  errors: optional(accountErrors),
});
export type SignInOrErrors = Read<typeof signInOrErrors>;

/** Whole body of the response to a login, in which `errors` and `meta` can stand next to `data`. */
export const loginBody = record({
  data: optional(signInOrErrors),
  errors: optional(accountErrors),
  /** `auth` is true if the session belongs to a player. */
  meta: optional(record({ auth: flag(false) })),
});
