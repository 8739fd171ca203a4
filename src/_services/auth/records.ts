import { accountErrors } from '@/_services/user/furtherRecords';
import { userRecord } from '@/_services/user/records';
import { flag, number, optional, type Read, record, text } from '@/core/http/readers';
import { initDataChange } from '@/core/init-data/records';

const signInFields = {
  user: optional(userRecord),
  /** Where to go next. */
  redirect_url: optional(text()),
  init_data_change: initDataChange,
};
/** How the server lets a player in. */
export const signInAnswer = record(signInFields);
export type SignInAnswer = Read<typeof signInAnswer>;

/** How the SMS with the code went out, or failed to. */
const smsResult = record({
  success: flag(),
  data: optional(
    record({
      error_code: optional(text()),
      label_type: optional(text()),
      call_allowed: optional(flag()),
      /** Seconds. */
      send_delay: optional(number()),
      /** Texts by field. */
      errors: optional(record({})),
    }),
  ),
});

const attemptFields = {
  ...signInFields,
  google_captcha_key: optional(text()),
  sms_result: optional(smsResult),
  errors: optional(accountErrors),
};
/** The answer to an attempt to sign in or to register, errors included. */
export const attemptAnswer = record(attemptFields);
export type AttemptAnswer = Read<typeof attemptAnswer>;

/** The same with what stands beside the data. */
export const wholeAttemptAnswer = record({
  data: optional(attemptAnswer),
  errors: optional(accountErrors),
  meta: optional(record({ auth: flag() })),
});
