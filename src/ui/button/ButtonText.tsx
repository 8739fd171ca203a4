import type { TypographyProps } from '@/ui/typography';
import { Typography } from '@/ui/typography';

export interface ButtonTextProps {
  children?: string | number | (string | number)[];
  style?: TypographyProps['style'];
}

export function ButtonText(props: ButtonTextProps) {
  return <Typography {...props} />;
}
