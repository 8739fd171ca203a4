import { AmountManager } from '@/core/locale/AmountManager';
import type { Player, Session } from '../../feature';
import { currencySettings, inCurrency, inWallet } from '../site/currencies';

/** Euros for whoever asks, in hundredths of their currency and in round figures. */
export const money = (player: Player | undefined, euros: number) =>
  inCurrency(euros * 100, player?.record.currency ?? 'EUR');

/** What counts in games, in hundredths of the currency that is played in. */
export const gameMoney = (player: Player | undefined, euros: number) =>
  inCurrency(euros * 100, player?.record.game_currency ?? 'EUR');

/** To the smallest coin, for what grows. */
export const exactMoney = (player: Player | undefined, euros: number) =>
  inWallet(euros * 100, player?.record.currency ?? 'EUR');

/** As the leaderboards write it: like the app itself. */
export const moneyText = ({ player, lang }: Pick<Session, 'player' | 'lang'>, euros: number) =>
  AmountManager.getIntNumberFormat({
    value: money(player, euros),
    currency: player?.record.currency ?? 'EUR',
    lang,
    currencySettings,
  });
