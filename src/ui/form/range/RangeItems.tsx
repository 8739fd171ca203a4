import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/typography';

interface RangeItemsProps {
  /** `index` is the value that `text` names. */
  items: { index: number; text: string }[];
  bounds: readonly [number, number];
}

/** The names of the steps, each below its position on the slider. */
export function RangeItems({ items, bounds }: RangeItemsProps) {
  return (
    <View aria-hidden style={stylesBase.items}>
      {items.map(({ index: value, text }, position) => {
        const isFirst = position === 0;
        const isLast = position === items.length - 1;
        const isSelected = value >= bounds[0] && value <= bounds[1];
        return (
          // Inner columns are twice as wide as the outer ones, so that each inner name is centred below its step.
          <View key={value} style={isFirst || isLast ? stylesBase.end : stylesBase.inner}>
            <Typography
              size="xs"
              align={isFirst ? 'left' : isLast ? 'right' : 'center'}
              kind={isSelected ? 'primary-1-600' : 'primary-1-300'}
              style={isFirst ? stylesBase.first : isLast && stylesBase.last}
            >
              {text}
            </Typography>
          </View>
        );
      })}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  items: { flexDirection: 'row', gap: 4 },
  end: { flex: 1 },
  inner: { flex: 2 },
  // Long names extend into the free space next to them.
  first: { marginRight: -12 },
  last: { marginLeft: -12 },
});
