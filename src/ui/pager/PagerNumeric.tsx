/*
 * Draws numbered buttons between two arrows, with an ellipsis where pages are left out. The choice
 * of numbers is left to `generatePaginationItems`, and presses go to the parent. It keeps no
 * state, so the numbers move only when new props arrive.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ariaCurrent } from '@/platform/buttonState';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';
import { generatePaginationItems } from './generatePaginationItems';
import type { PagerKindProps } from './types';

/** Page numbers between two arrows. */
export function PagerNumeric({ ref, activePage = 1, pageCount = 0, onClick, style }: PagerKindProps) {
  const { t } = useTranslation();
  // Both arrows share one icon, which is turned by 180 degrees for the way back. An arrow whose
  // page doesn't exist keeps its place but is disabled, such as the back arrow on page 1, which
  // stands for page 0.
  const renderArrow = (label: string, page: number, { isBack = false } = {}) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={page < 1 || page > pageCount}
      onPress={() => onClick?.(page)}
      style={({ pressed }) => [stylesBase.item, pressed && stylesBase.pressed]}
    >
      <Icon name="arrow-round" size={10} color="primary-1-200" style={isBack && stylesBase.back} />
    </Pressable>
  );
  // A gap in front comes right after page 1, at index 1, so an index below 2 tells it from the
  // later gap and gives both a unique key. For 10 pages on page 5, the gaps are at 1 and 5.
  return (
    <View ref={ref} style={[stylesBase.row, style]}>
      {renderArrow(t('Previous page'), activePage - 1, { isBack: true })}
      {generatePaginationItems({ page: activePage, count: pageCount }).map((item, index) =>
        item === '...' ? (
          <View key={`gap-${index < 2 ? 'before' : 'after'}`} style={stylesBase.item}>
            <Typography kind="primary-1-200">…</Typography>
          </View>
        ) : (
          <Pressable
            key={item}
            accessibilityRole="button"
            accessibilityLabel={`${t('Page')} ${item}`}
            {...ariaCurrent(item === activePage)}
            onPress={() => onClick?.(item)}
            style={({ pressed }) => [stylesBase.item, pressed && stylesBase.pressed]}
          >
            <Typography kind={item === activePage ? 'brand-color-3-500' : 'primary-1-200'}>{item}</Typography>
          </Pressable>
        ),
      )}
      {renderArrow(t('Next page'), activePage + 1)}
    </View>
  );
}

/**
 * Numbers, gaps and arrows share `item`, so they line up at the same height, while the minimum
 * width lets long numbers grow.
 */
const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  item: { minWidth: 34, height: 44, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  back: { transform: [{ rotate: '180deg' }] },
});
