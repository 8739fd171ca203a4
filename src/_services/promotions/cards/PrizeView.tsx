import { useAmount } from '@/_services/user/amount';
import { useLang } from '@/core/language/hooks';

/**
 * Formats a prize. The server sends a text, an amount in hundredths, or an object that holds one of them, for example
 * by language.
 */
export function usePrizeText(prize: unknown) {
  const lang = useLang() ?? '';
  const { getAmount } = useAmount();
  const record = Object(prize) === prize ? (prize as Record<string, unknown>) : undefined;
  const shown = record ? [lang, 'en', 'amount', 'text', 'name'].map((key) => record[key]).find(Boolean) : prize;
  const currency = typeof record?.currency === 'string' ? record.currency : undefined;
  // Some servers send amounts as strings.
  if (typeof shown === 'number' || /^\d+$/.test(String(shown))) return getAmount({ value: Number(shown), currency });
  return typeof shown === 'string' ? shown : '';
}

export const PrizeView = ({ prize }: { prize: unknown }) => usePrizeText(prize);
