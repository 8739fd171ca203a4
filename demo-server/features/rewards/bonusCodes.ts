/*
 * Checks bonus codes against a fixed list and pays their amount into the player's wallet.
 * Registration and the activation request share redeemBonusCode, which returns nothing on success
 * and an English reason on refusal. The payment history doubles as the memory of used codes.
 */
import type { Demo, Feature, Player } from '../../feature';
import { inWallet } from '../site/currencies';

interface Code {
  code: string;
  /** Description in the console. */
  title: string;
  /** Amount in hundredths of a euro. Codes without one have expired. */
  amount?: number;
  needsDeposit?: boolean;
}

const codes: Code[] = [
  { code: 'DRAGON10', title: 'gives 10 euros, once', amount: 1_000 },
  { code: 'Midnight', title: 'gives 25 euros, once, and only as it is written', amount: 2_500 },
  { code: 'SUMMER24', title: 'is out of date' },
  { code: 'HIGHROLLER', title: 'gives 20 euros, once, to who has paid in today', amount: 2_000, needsDeposit: true },
];

/**
 * A constant because the activation handler compares the reason with it to decide whether to offer
 * the deposit button.
 */
const NEEDS_DEPOSIT = 'This code is for players who have paid in today';

/** Adds the amount of a bonus code to the balance. If the code is rejected, returns the reason as an English text. */
export function redeemBonusCode({ payments }: Demo, player: Player, text: unknown, currency: string) {
  // Outer spaces are ignored but case counts: ' DRAGON10 ' is found, 'midnight' isn't.
  const bonusCode = codes.find(({ code }) => code === String(text).trim());
  if (!bonusCode) return 'We don&#39;t know this code';
  const { code, amount, needsDeposit } = bonusCode;
  if (!amount) return 'This code isn&#39;t valid any more';
  const invoices = payments.of(player);
  // Matches the award made below, which carries the code as its purse. Changing that argument
  // would make codes reusable.
  if (invoices.some(({ kind, purse }) => kind === 'award' && purse === code)) return 'You have used this code already';
  // Midnight in the server's time zone, in milliseconds.
  const today = new Date().setHours(0, 0, 0, 0);
  if (needsDeposit && !invoices.some(({ kind, at }) => kind === 'deposit' && at >= today)) return NEEDS_DEPOSIT;
  payments.award(player, inWallet(amount, currency), currency, code);
}

export const bonusCodes: Feature = (demo) => {
  const { post, situations } = demo;

  post('/jsapi/user/promo/activate_bonuscode', ({ player, body, currency, t }) => {
    const reason = player ? redeemBonusCode(demo, player, body.code, currency) : 'Please sign in';
    if (!reason) return { success: true };
    const reason_cta = { button: 'Deposit', url: '/account/cashier/deposit' };
    return { success: false, reason: t(reason), ...(reason === NEEDS_DEPOSIT && { reason_cta }) };
  });

  situations(
    'Bonus codes',
    codes.map(({ code, title }) => ({ title: `${code} ${title}`, path: () => '/account/promo/bonus-code' })),
  );
};
