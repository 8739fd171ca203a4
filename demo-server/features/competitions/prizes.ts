import type { Demo, Player } from '../../feature';
import { byLanguage } from '../../languages';
import { sendMessage } from '../player/messages';
import { money, moneyText } from './money';

type Name = Record<string, string>;

const news = 'You have won {{amount}}: {{name}}';

/** A prize in euros is in the balance at once and stands in the history, and the player hears of it. */
export function payPrize(demo: Demo, player: Player, euros: number, name: Name) {
  if (!euros) return;
  demo.payments.award(player, money(player, euros), player.record.currency, name);
  sendMessage(demo, player, {
    name: 'prize',
    text: byLanguage((lang) =>
      (demo.translationsOf(lang)[news] ?? news)
        .replace('{{amount}}', () => moneyText({ player, lang }, euros))
        .replace('{{name}}', () => name[lang] ?? ''),
    ),
    button: 'See my balance',
    url: '/account/profile/history/transactions',
  });
}

/** A prize that was in the balance before this server began. */
export function rememberPrize({ payments }: Demo, player: Player, euros: number, name: Name, at: number) {
  if (euros) payments.noteAward(player, money(player, euros), player.record.currency, name, at);
}
