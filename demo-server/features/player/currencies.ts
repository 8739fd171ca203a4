/*
 * Handles the three currency choices of a player through one route helper, which validates the
 * codes, creates missing wallets and then lets a small callback change the record. Choosing the
 * main currency goes through selectCurrency, which also converts the amounts stored in the old
 * currency. The player's record is the shared state, and the routes that succeed return it whole.
 */
import type { Feature, Player } from '../../feature';
import { convertLimits } from '../limits/convertLimits';
import { wallet } from '../players';
import { exchange, currencies as siteCurrencies, toCoins } from '../site/currencies';

/** Selects a player's visible wallets, main currency and game currency. */
export const currencies: Feature = ({ post }) => {
  const addRoute = (path: string, apply: (record: Player['record'], chosen: string[]) => void) =>
    post(path, ({ player, body }) => {
      // A single currency becomes a list of one, so the checks below serve both request shapes.
      // One unknown code rejects the whole request before any wallet is created.
      const chosen: string[] = body.currencies ?? [body.currency];
      const exist = chosen.every((code) => siteCurrencies.some((currency) => currency.code === code));
      if (!player || !exist) return { success: false };
      for (const code of chosen) player.record.currencies[code] ??= wallet(0);
      apply(player.record, chosen);
      return { success: true, user: player.record };
    });

  addRoute('/jsapi/user/set_visible_currencies', (record, chosen) => {
    record.visible_currencies = chosen;
  });
  addRoute('/jsapi/user/set_currency/chosen', (record, [currency = '']) => selectCurrency(record, currency));
  addRoute('/jsapi/user/set_currency/game', (record, [game_currency]) => {
    Object.assign(record, { game_currency, game_currency_chosen: true });
  });
};

/** Makes a currency the player's main one, with a wallet that the app shows. */
export function selectCurrency(record: Player['record'], currency: string) {
  record.currencies[currency] ??= wallet(0);
  // The record contains the current bonus in the selected currency.
  const bonus = toCoins(exchange(record.current_bonus_amount, record.currency, currency), currency);
  const casino_limits = convertLimits(currency, record.currency, record.casino_limits);
  // The bonus and the limits are converted first because they need the old record.currency, which
  // is replaced here. The wallet's fields are copied onto the record last, so its top-level
  // balance is that of the new currency.
  Object.assign(record, { currency, current_bonus_amount: bonus, casino_limits }, record.currencies[currency]);
  if (!record.visible_currencies.includes(currency)) record.visible_currencies.push(currency);
}
