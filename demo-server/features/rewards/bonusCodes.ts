import type { Feature, Player } from '../../feature';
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

export const bonusCodes: Feature = ({ post, payments, stateOf, situations }) => {
  const usedBy = stateOf((_: Player) => new Set<Code>());
  const hasPaidInToday = (player: Player) =>
    payments.of(player).some(({ kind, at }) => kind === 'deposit' && at >= new Date().setHours(0, 0, 0, 0));

  post('/jsapi/user/promo/activate_bonuscode', ({ player, body, currency, t }) => {
    const errorResponse = (reason: string) => ({ success: false, reason: t(reason) });
    const bonusCode = codes.find(({ code }) => code === body.code);
    if (!player || !bonusCode) return errorResponse('We don&#39;t know this code');
    if (!bonusCode.amount) return errorResponse('This code isn&#39;t valid any more');
    if (usedBy(player).has(bonusCode)) return errorResponse('You have used this code already');
    if (bonusCode.needsDeposit && !hasPaidInToday(player)) {
      const reason_cta = { button: 'Deposit', url: '/account/cashier/deposit' };
      return { ...errorResponse('This code is for players who have paid in today'), reason_cta };
    }

    usedBy(player).add(bonusCode);
    payments.award(player, inWallet(bonusCode.amount, currency), currency, bonusCode.code);
    return { success: true };
  });

  situations(
    'Bonus codes',
    codes.map(({ code, title }) => ({ title: `${code} ${title}`, path: () => '/account/promo/bonus-code' })),
  );
};
