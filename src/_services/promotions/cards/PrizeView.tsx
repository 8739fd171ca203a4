import { useSelector } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { getInitDataDefaultLangSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';

/**
 * Formats a prize. The server sends a text, an amount in hundredths, or an object that holds one of them, for example
 * by language.
 */
export function usePrizeText(prize: unknown) {
  const lang = useLang() ?? '';
  const defaultLang = useSelector(getInitDataDefaultLangSelector) ?? '';
  const { getAmount } = useAmount();
  const fields = typeof prize === 'object' && prize ? (prize as Record<string, unknown>) : undefined;
  const value = fields
    ? fields[lang] || fields.en || fields[defaultLang] || fields.amount || fields.text || fields.name
    : prize;
  const currency = typeof fields?.currency === 'string' ? fields.currency : undefined;
  // Some servers send amounts as strings.
  const isAmount = typeof value === 'number' || /^\d+(\.\d+)?$/.test(String(value));
  if (isAmount) return getAmount({ value: Number(value), currency });
  return typeof value === 'string' ? value : '';
}

export const PrizeView = ({ prize }: { prize: unknown }) => usePrizeText(prize);
