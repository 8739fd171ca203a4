import { Typography } from '@/ui/typography';

export const PageHeading = ({ children }: { children: string }) => (
  <Typography role="heading" size="2xl" kind="brand-color-2-500" align="center" transforms="capitalize">
    {children}
  </Typography>
);
