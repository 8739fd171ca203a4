import type { Feature, Player } from '../../feature';
import { inWallet } from '../site/currencies';

interface Code {
  code: string;
  /** What the console says about it. */
  title: string;
  /** In hundredths of a euro. */
  worth?: number;
  refusal?: { reason: string; reason_cta?: { button: string; url: string } };
}

const codes: Code[] = [
  { code: 'DRAGON10', title: 'gives 10 euros, once', worth: 1_000 },
  { code: 'Midnight', title: 'gives 25 euros, once, and only as it is written', worth: 2_500 },
  { code: 'SUMMER24', title: 'is out of date', refusal: { reason: 'This code isn&#39;t valid any more' } },
  {
    code: 'HIGHROLLER',
    title: 'asks for a deposit, and leads to the cashier',
    refusal: {
      reason: 'This code is for players who have paid in today',
      reason_cta: { button: 'Deposit', url: '/account/cashier/deposit' },
    },
  },
];

export const bonusCodes: Feature = ({ post, payments, stateOf, situations }) => {
  const usedBy = stateOf((_: Player) => new Set<Code>());

  post('/jsapi/user/promo/activate_bonuscode', ({ player, body, t }) => {
    const known = codes.find(({ code }) => code === body.code);
    if (!player || !known) return { success: false, reason: t('We don&#39;t know this code') };
    if (known.refusal) return { success: false, ...known.refusal, reason: t(known.refusal.reason) };
    if (usedBy(player).has(known)) return { success: false, reason: t('You have used this code already') };

    usedBy(player).add(known);
    const { currency } = player.record;
    payments.award(player, inWallet(known.worth ?? 0, currency), currency, known.code);
    return { success: true };
  });

  situations(
    'Bonus codes',
    codes.map(({ code, title }) => ({ title: `${code} ${title}`, path: () => '/account/promo/bonus-code' })),
  );
};
