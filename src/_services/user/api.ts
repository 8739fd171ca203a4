/*
 * Sends the player's requests to the server and checks the responses. Each method pairs a path
 * with a record type that describes the expected response, or uses `send` where only success
 * matters. Some requests supply an `exceptions` callback, which turns an error response into an
 * exception that callers can recognize. Terms and notifications also pass through the parsers
 * before they are returned.
 */
import { escapedText, flag, type Id, list, number, optional, record, required, text } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { joinErrors } from '@/core/http/serverTexts';
import { initDataChange } from '@/core/init-data/records';
import { createEmailCodeException, NotificationsErrorException, ProfileInfoFieldsException } from './exceptions';
import { parseNotifications, parseTermsData } from './parsers';
import {
  serverTerms,
  type UserChange,
  type UserRecord,
  userChange,
  userFields,
  userInfoStatus,
  userNotification,
  userRecord,
  userStatuses,
} from './records';
import type { CustomColors } from './types';

/**
 * For requests that answer with the complete player. A response without `user` doesn't fit, so
 * callers needn't handle its absence.
 */
const userResponse = record({ user: required(userRecord) });
/** Response to a change of currency. It must name the currency of its amounts. */
const currencyResponse = record({ user: required(record({ ...userFields, currency: required(text()) })) });

export class User extends ServerApi {
  /** Needs `userId` only for players whose registration isn't complete yet. */
  changeLanguage(lang: string, userId?: Id) {
    // The response brings the init data that changes with the language.
    const responseType = record({ init_data_change: initDataChange });
    return this.post('/jsapi/user/change/lang', { lang, user_id: userId }, responseType);
  }

  /**
   * Without field names the result is a complete record, with them only a partial one. `user` is
   * optional in both cases, so callers have to handle its absence.
   */
  getUserInfo(): Promise<{ user?: UserRecord }>;
  getUserInfo(fields: (keyof UserRecord)[]): Promise<{ user?: UserChange }>;
  getUserInfo(fields: (keyof UserRecord)[] = []) {
    // The names are joined by commas: `['balance', 'currency']` becomes `balance,currency`.
    const path = `/jsapi/user/info?${setSearchProps({ fields: fields.join(',') })}`;
    // An empty list counts as no list and selects the complete record. A partial response has to
    // be read with `userChange`, since it lacks the other fields.
    const responseType = record({ user: optional<UserChange>(fields.length ? userChange : userRecord) });
    return this.get(path, responseType, {
      // Only an error that names the address leads to the e-mail code. For others the callback
      // returns undefined, which leaves the general `ServerErrorException` in place.
      exceptions: ({ errors }) => (errors.user_email ? createEmailCodeException(errors) : undefined),
    });
  }

  changeUserNickname(value: string) {
    // The server answers with the nickname and its number at the top level, not inside `user`.
    const nickname = record({ t_nick: required(escapedText()), t_nick_num: number(0) });
    return this.post('/jsapi/user/account/t_nick/save', { value }, nickname);
  }

  changeUserProfileInfo(info: Partial<UserRecord>) {
    return this.post('/jsapi/user/account/profile/save', info, userResponse, {
      // Unlike in `getUserInfo`, there is no condition here: the texts of all fields are joined
      // with spaces into one message.
      exceptions: ({ errors }) => new ProfileInfoFieldsException(joinErrors(errors, ' ')),
    });
  }

  confirmSafetyUserFunds() {
    return this.send('/jsapi/user/accept_cashier_popup', { cashier_popup: true });
  }

  confirmUserLimitsDeposit() {
    return this.send('/jsapi/user/accept_deposit_limits_popup', { deposit_limits_popup: true });
  }

  acceptRGReminderPopup() {
    return this.send('/jsapi/user/accept_rg_reminder_popup', { rg_reminder_popup: true }, { expects: 'success' });
  }

  /**
   * Resolves to false for a wrong password, so callers must look at the result and not only wait
   * for a rejection.
   */
  async checkPassword(password: string) {
    const path = '/jsapi/user/password/recheck';
    const responseType = record({ password_match: flag(false) });
    // Marked as read-only although it is a POST, because it only compares the password.
    return (await this.post(path, { password }, responseType, { isReadOnly: true })).password_match;
  }

  getUserStatuses() {
    return this.get('/jsapi/vip_program/statuses', userStatuses);
  }

  getUserInfoStatuses() {
    return this.get('/jsapi/vip_program/users_info', userInfoStatus);
  }

  async checkFieldValidation({ field, value }: { field: string; value: unknown }) {
    // Only the verdict is returned, without a reason for an invalid value.
    return (await this.post('/jsapi/form/validate_field', { field, value }, record({ valid: flag(false) }))).valid;
  }

  passwordRecovery({ email, captcha }: { email: string; captcha?: string }) {
    // `send_delay` may be missing, so callers can't rely on a waiting time.
    const responseType = record({ send_delay: optional(number()) });
    return this.post('/jsapi/user/password/recovery', { email, captcha }, responseType);
  }

  /**
   * Checks the code without using it up for a new password; `setNewUserPassword` sends the same
   * code again, under the same name `code`.
   */
  checkPasswordToken({ token, phone }: { token: string; phone?: string }) {
    return this.send(
      '/jsapi/user/password/check_token',
      { code: token, phone },
      { expects: 'success', isReadOnly: true },
    );
  }

  setNewUserPassword({ token, password, phone }: { token: string; password: string; phone?: string }) {
    return this.send('/jsapi/user/password/change/', { code: token, password, phone }, { expects: 'success' });
  }

  setUserActiveCurrency({ currency }: { currency: string }) {
    // The three currency requests share `currencyResponse`: its amounts can't be assigned to a
    // wallet unless the response names their currency.
    return this.post('/jsapi/user/set_currency/chosen', { currency }, currencyResponse, { expects: 'success' });
  }

  setUserGameCurrency({ currency }: { currency: string }) {
    return this.post('/jsapi/user/set_currency/game', { currency }, currencyResponse, { expects: 'success' });
  }

  setUserCurrencies({ currencies }: { currencies: string[] }) {
    return this.post('/jsapi/user/set_visible_currencies', { currencies }, currencyResponse, { expects: 'success' });
  }

  sendCustomColor({ email, style }: CustomColors) {
    return this.send('/jsapi/customizer', { email, style }, { expects: 'success' });
  }
}

/**
 * Loads the settings of the terms popup and sends the player's consent, after which the server
 * returns the updated player.
 */
export class Terms extends ServerApi {
  async getTermsData() {
    return parseTermsData(await this.get('/jsapi/user/popup_accept_terms_settings', serverTerms));
  }

  async acceptTermsData(body: object) {
    // Unwraps the record, which `userResponse` requires.
    return (await this.post('/jsapi/user/accept_terms', body, userResponse)).user;
  }
}

export class Notifications extends ServerApi {
  async load() {
    const responseType = record({ notifications: list(userNotification) });
    const { notifications } = await this.get('/jsapi/user/notifications/list', responseType, {
      // Replaces any error response, whatever its details, so that callers can tell a failed list
      // from other errors.
      exceptions: () => new NotificationsErrorException(),
    });
    // The parser drops notifications without texts, so the result can be shorter than the server's
    // list.
    return parseNotifications(notifications);
  }

  async setViewed(notifications: Id[]) {
    // Errors are ignored, since they don't concern the player.
    await this.send('/jsapi/user/notifications/set_viewed', { notifications }, { expects: 'noError' }).catch(() => {});
    // Also reached after a failed request, so the result doesn't prove that the server stored
    // anything.
    return true;
  }
}

/**
 * Adds the classes to the shared `Api` type. The keys must match those of `api` in the feature
 * definition.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    User: User;
    UserNotifications: Notifications;
    UserTerms: Terms;
  }
}
