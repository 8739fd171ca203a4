import { Amount } from '@/_services/user/amount';
import { useLang } from '@/core/language/hooks';

/** A prize as a run of text. It comes as a text, as an amount in hundredths, or as one of both for each language. */
export function PrizeView({ prize }: { prize: unknown }) {
  const lang = useLang() ?? '';
  const byLang = Object(prize) === prize ? (prize as Record<string, unknown>) : undefined;
  const shown = byLang ? byLang[lang] || byLang.en : prize;
  if (typeof shown === 'number') return <Amount value={shown} />;
  return typeof shown === 'string' ? shown : null;
}
