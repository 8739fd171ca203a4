import type { Demo, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { sendMessage } from '../player/messages';
import { formatMoney, inPlayerCurrency } from './money';

type Name = Record<string, string>;

/** A prize in euros is in the balance at once and stands in the history, and the player hears of it. */
export function payPrize(demo: Demo, player: Player, euros: number, name: Name) {
  if (!euros) return;
  const { currency } = player.record;
  const amount = inPlayerCurrency(player, euros);
  demo.payments.award(player, amount, currency, name);
  notifyAward(demo, player, 'You have won {{amount}}: {{name}}', amount, currency, name);
}

/** What the house gives by itself would go unnoticed. */
export function notifyAward(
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

/** A prize that was in the balance before this server began. */
export function recordPastPrize({ payments }: Demo, player: Player, euros: number, name: Name, at: number) {
  if (euros) payments.recordAward(player, inPlayerCurrency(player, euros), player.record.currency, name, at);
}
