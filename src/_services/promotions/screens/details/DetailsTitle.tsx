import { Typography, type TypographyProps } from '@/ui/typography';

/** Section heading on a competition's page. */
export const DetailsTitle = (props: TypographyProps) => (
  <Typography role="heading" size="xl" align="center" kind="primary-1-600" {...props} />
);
