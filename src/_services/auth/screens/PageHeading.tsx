import { usePageTitle } from '@/platform/pageTitle';
import { Typography } from '@/ui/typography';

export function PageHeading({ children }: { children: string }) {
  usePageTitle(children);
  return (
    <Typography role="heading" size="2xl" kind="brand-color-2-500" align="center" transforms="capitalize">
      {children}
    </Typography>
  );
}
