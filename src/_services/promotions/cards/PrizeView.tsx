import { useAmount } from '@/_services/user/amount';
import { usePickByLang } from '@/core/locale/usePickByLang';

/**
 * Formats a prize. The server sends a text, an amount in hundredths, or an object that holds one of them, for example
 * by language.
 */
export function usePrizeText(prize: unknown) {
  const pickByLang = usePickByLang();
  const { getAmount } = useAmount();
  const fields = typeof prize === 'object' && prize ? (prize as Record<string, string | undefined>) : undefined;
  const value = fields ? pickByLang(fields) || fields.amount || fields.text || fields.name : prize;
  const currency = typeof fields?.currency === 'string' ? fields.currency : undefined;
  // Some servers send amounts as strings.
  const isAmount = typeof value === 'number' || /^\d+(\.\d+)?$/.test(String(value));
  if (isAmount) return getAmount({ value: Number(value), currency });
  return typeof value === 'string' ? value : '';
}

export const PrizeView = ({ prize }: { prize: unknown }) => usePrizeText(prize);
