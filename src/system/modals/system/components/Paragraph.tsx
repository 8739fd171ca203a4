import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getSupportEmailSelector } from '@/core/init-data/selectors';
import { Link, Typography } from '@/ui/typography';

export function Paragraph({ children }: { children: ReactNode }) {
  return (
    <Typography size="m" align="center" kind="primary-1-400" style={stylesBase.paragraph}>
      {children}
    </Typography>
  );
}

export function SupportAddress() {
  const address = useSelector(getSupportEmailSelector);
  return (
    <Link to={`mailto:${address}`} isExternal underline={false}>
      {address}
    </Link>
  );
}

const stylesBase = StyleSheet.create({ paragraph: { marginBottom: 20 } });
