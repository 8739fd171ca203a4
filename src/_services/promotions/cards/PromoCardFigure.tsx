/*
 * Stacks a centred title and value. The title is cut off after three lines and the value after
 * two, which limits how far long translations can stretch the footer.
 */
import type { ReactNode } from 'react';
import { List } from '@/ui/list';
import { Typography } from '@/ui/typography';

interface PromoCardFigureProps {
  title: string;
  children?: ReactNode;
}

/** A small title over its value, in a promotion card's footer. */
export function PromoCardFigure({ title, children }: PromoCardFigureProps) {
  return (
    <List align="center">
      <Typography size="xs" kind="primary-1-400" align="center" numberOfLines={3}>
        {title}
      </Typography>
      <Typography kind="secondary-17" strong align="center" numberOfLines={2}>
        {children}
      </Typography>
    </List>
  );
}
