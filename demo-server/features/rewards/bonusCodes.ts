import type { Feature, Player } from '../../feature';
import { inWallet } from '../site/currencies';

interface Code {
  code: string;
  /** What the console says about it. */
  title: string;
  /** In hundredths of a euro. A code without any is out of date. */
  worth?: number;
  needsDeposit?: boolean;
}

const codes: Code[] = [
  { code: 'DRAGON10', title: 'gives 10 euros, once', worth: 1_000 },
  { code: 'Midnight', title: 'gives 25 euros, once, and only as it is written', worth: 2_500 },
  { code: 'SUMMER24', title: 'is out of date' },
  { code: 'HIGHROLLER', title: 'gives 20 euros, once, to who has paid in today', worth: 2_000, needsDeposit: true },
];

export const bonusCodes: Feature = ({ post, payments, stateOf, situations }) => {
  const usedBy = stateOf((_: Player) => new Set<Code>());
  const hasPaidInToday = (player: Player) =>
    payments.of(player).some(({ kind, at }) => kind === 'deposit' && at >= new Date().setHours(0, 0, 0, 0));

  post('/jsapi/user/promo/activate_bonuscode', ({ player, body, currency, t }) => {
    const refuse = (reason: string) => ({ success: false, reason: t(reason) });
    const known = codes.find(({ code }) => code === body.code);
    if (!player || !known) return refuse('We don&#39;t know this code');
    if (!known.worth) return refuse('This code isn&#39;t valid any more');
    if (usedBy(player).has(known)) return refuse('You have used this code already');
    if (known.needsDeposit && !hasPaidInToday(player)) {
      const reason_cta = { button: 'Deposit', url: '/account/cashier/deposit' };
      return { ...refuse('This code is for players who have paid in today'), reason_cta };
    }

    usedBy(player).add(known);
    payments.award(player, inWallet(known.worth, currency), currency, known.code);
    return { success: true };
  });

  situations(
    'Bonus codes',
    codes.map(({ code, title }) => ({ title: `${code} ${title}`, path: () => '/account/promo/bonus-code' })),
  );
};
