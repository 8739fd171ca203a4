import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/typography';

/** A titled group of samples. With `row` they are placed side by side. */
export function Section({ title, row, children }: { title: string; row?: boolean; children: ReactNode }) {
  return (
    <View style={stylesBase.section}>
      <Typography size="lg" strong kind="secondary-13">
        {title}
      </Typography>
      {row ? <View style={stylesBase.row}>{children}</View> : children}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  section: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
