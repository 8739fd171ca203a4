import { useAmount } from '@/_services/user/amount';
import { useLang } from '@/core/language/hooks';

/** A prize comes as a text, as an amount in hundredths, or as a record that says one of both, such as by language. */
export function usePrizeText(prize: unknown) {
  const lang = useLang() ?? '';
  const { getAmount } = useAmount();
  const record = Object(prize) === prize ? (prize as Record<string, unknown>) : undefined;
  const shown = record ? [lang, 'en', 'amount', 'text', 'name'].map((key) => record[key]).find(Boolean) : prize;
  const currency = typeof record?.currency === 'string' ? record.currency : undefined;
  // Some servers write numbers as texts.
  if (typeof shown === 'number' || /^\d+$/.test(String(shown))) return getAmount({ value: Number(shown), currency });
  return typeof shown === 'string' ? shown : '';
}

/** A prize as a run of text. */
export const PrizeView = ({ prize }: { prize: unknown }) => usePrizeText(prize);
