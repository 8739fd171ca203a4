/*
 * Shows a page's main heading and uses the same string as the page title, so the two can't differ;
 * this is why `children` has to be plain text.
 */
import { ELanguage } from '@/core/init-data/codes';
import { useLang } from '@/core/language/hooks';
import { usePageTitle } from '@/platform/pageTitle';
import { Typography } from '@/ui/typography';

/** Capitalizes each word, in English only. */
export const useTitleCase = () => (useLang() === ELanguage.EN ? 'capitalize' : undefined);

export function PageHeading({ children }: { children: string }) {
  usePageTitle(children);
  return (
    <Typography role="heading" size="2xl" kind="brand-color-2-500" align="center" transforms={useTitleCase()}>
      {children}
    </Typography>
  );
}
