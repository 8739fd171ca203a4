import type { TypographyProps } from './Typography';
import { Typography } from './Typography';

export interface LinkProps extends TypographyProps {
  /** An in-app path, or with `isExternal` an outside address. */
  to?: string;
  isExternal?: boolean;
}

export function Link({ to, isExternal, underline = true, kind = 'brand-color-3-500', ...rest }: LinkProps) {
  return <Typography accessibilityRole="link" kind={kind} underline={underline} {...rest} />;
}
