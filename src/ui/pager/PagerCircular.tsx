/*
 * Draws a row of pressable rings, numbered from 1 to the page count, and marks the active one by
 * its colour and for screen readers. It keeps no state: a press only reports its page, and the
 * mark moves when the parent passes a new active page.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ariaCurrent } from '@/platform/buttonState';
import { useTheme } from '@/ui/theme';
import type { PagerKindProps } from './types';

/** Shows a ring for each page. */
export function PagerCircular({ ref, activePage = 1, pageCount = 0, onClick, style }: PagerKindProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <View ref={ref} style={[stylesBase.row, style]}>
      {Array.from({ length: pageCount }, (_, index) => index + 1).map((page) => (
        <Pressable
          key={page}
          accessibilityRole="button"
          accessibilityLabel={`${t('Page')} ${page}`}
          {...ariaCurrent(page === activePage)}
          onPress={() => onClick?.(page)}
          style={stylesBase.target}
        >
          <View
            style={[
              stylesBase.ring,
              { borderColor: colors[page === activePage ? 'brand-color-3-500' : 'primary-1-200'] },
            ]}
          />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The touch area is at least 24 by 44, much larger than the ring. A radius of half the width makes
 * the ring round, and its border of 4 leaves a hole of 14 - 8 = 6.
 */
const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', flexWrap: 'wrap' },
  target: { minWidth: 24, height: 44, alignItems: 'center', justifyContent: 'center' },
  ring: { width: 14, height: 14, borderRadius: 7, borderWidth: 4 },
});
