import type { ReactNode } from 'react';
import { List } from '@/ui/list';
import { Typography } from '@/ui/typography';

interface PromoCardStatProps {
  title: string;
  children?: ReactNode;
}

/** Value with a small title above it, for the footer of a promotion card. */
export function PromoCardStat({ title, children }: PromoCardStatProps) {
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
