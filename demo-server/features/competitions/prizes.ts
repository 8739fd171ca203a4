import type { Demo, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { sendMessage } from '../player/messages';
import { formatMoney, inPlayerCurrency } from './money';

type Name = Record<string, string>;

/** Adds a prize in euros to the player's balance and history, and sends a notification. */
export function payPrize(demo: Demo, player: Player, euros: number, name: Name) {
  if (!euros) return;
  const { currency } = player.record;
  const amount = inPlayerCurrency(player, euros);
  demo.payments.award(player, amount, currency, name);
  notifyPayment(demo, player, 'You have won {{amount}}: {{name}}', amount, currency, name);
}

/** Notifies the player of money that was paid to them. `news` is an English text with placeholders. */
export function notifyPayment(
  demo: Demo,
  player: Player,
  news: string,
  amount: number,
  currency: string,
  name: Name = {},
) {
  sendMessage(demo, player, {
    name: 'prize',
    text: byLanguage((lang) =>
      (demo.translationsOf(lang)[news] ?? news)
        .replace('{{amount}}', () => formatMoney({ player, lang }, amount, currency))
        .replace('{{name}}', () => name[lang] ?? ''),
    ),
    button: 'See my balance',
    url: '/account/profile/history/transactions',
  });
}

/** Adds a prize from before the server started to the history only. */
export function recordPastPrize({ payments }: Demo, player: Player, euros: number, name: Name, at: number) {
  if (euros) payments.recordAward(player, inPlayerCurrency(player, euros), player.record.currency, name, at);
}
