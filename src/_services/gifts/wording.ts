import { useAmount } from '@/_services/user/amount';
import { useLang } from '@/core/language/hooks';
import { useGiftMessages } from './messages';

/** Texts and formatters that describe the terms of a bonus. */
export interface Wording {
  texts: ReturnType<typeof useGiftMessages>;
  /** Formats an amount in hundredths. */
  formatAmount: (value?: number) => string;
  lang?: string;
}

export function useWording(): Wording {
  const { getAmount } = useAmount();
  return { texts: useGiftMessages(), formatAmount: (value) => getAmount({ value }), lang: useLang() };
}
