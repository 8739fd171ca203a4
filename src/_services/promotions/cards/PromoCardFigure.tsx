import type { ReactNode } from 'react';
import { List } from '@/ui/list';
import type { ColorToken } from '@/ui/theme';
import { Typography } from '@/ui/typography';

interface PromoCardFigureProps {
  title: string;
  kind?: ColorToken;
  children?: ReactNode;
}

/** A small title over its value, in a promotion card's footer. */
export function PromoCardFigure({ title, kind = 'secondary-17', children }: PromoCardFigureProps) {
  return (
    <List align="center">
      <Typography size="xs" kind="primary-1-400" align="center" numberOfLines={3}>
        {title}
      </Typography>
      <Typography kind={kind} strong align="center" numberOfLines={2}>
        {children}
      </Typography>
    </List>
  );
}
