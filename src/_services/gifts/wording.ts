import { useAmount } from '@/_services/user/amount';
import { useLang } from '@/core/language/hooks';
import { useGiftMessages } from './messages';

/** How the terms of a bonus are worded: the texts, amounts given in hundredths, and the language. */
export interface Wording {
  texts: ReturnType<typeof useGiftMessages>;
  money: (value?: number) => string;
  lang?: string;
}

export function useWording(): Wording {
  const { getAmount } = useAmount();
  return { texts: useGiftMessages(), money: (value) => getAmount({ value }), lang: useLang() };
}
