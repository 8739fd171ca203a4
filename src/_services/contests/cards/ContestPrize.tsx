import type { Contest } from '@/_services/contests/types';
import { Amount } from '@/_services/user/amount';
import { useLang } from '@/core/language/hooks';

/** What a contest's finalists get, as a run of text: a number is an amount. */
export function ContestPrize({ prize }: Pick<Contest, 'prize'>) {
  const shown = prize[useLang() ?? ''] || prize.en;
  return typeof shown === 'number' ? <Amount value={shown} /> : shown;
}
