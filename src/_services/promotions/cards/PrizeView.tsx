/*
 * Turns a prize of unknown form, such as a number, a text or an object, into one displayable
 * string.
 */
import { useAmount } from '@/_services/user/amount';
import { usePickByLang } from '@/core/language/usePickByLang';
import { TextPart } from '@/ui/typography';

/** Numbers are amounts in hundredths. Texts are shown as they are, even if they consist of digits. */
export function usePrizeText(prize: unknown) {
  const pickByLang = usePickByLang();
  const { getAmount } = useAmount();
  const format = (value: unknown, currency?: string) => {
    if (typeof value === 'number') return getAmount({ value, currency });
    return typeof value === 'string' ? value : '';
  };
  if (typeof prize !== 'object' || !prize) return format(prize);
  const fields = prize as Record<string, string | undefined>;
  const { amount, currency, text, name } = fields;
  // The order matters: a text for the language wins over `amount`. '5000' becomes the number 5000
  // and is formatted, whereas 'abc' gives NaN, which is falsy, so the string itself is shown.
  return format(pickByLang(fields) || Number(amount) || amount || text || name, currency);
}

export const PrizeView = ({ prize }: { prize: unknown }) => <TextPart>{usePrizeText(prize)}</TextPart>;
