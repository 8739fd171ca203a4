import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/typography';

interface RangeItemsProps {
  items: { index: number; text: string }[];
  bounds: readonly [number, number];
}

/** The steps' names, each under its step. */
export function RangeItems({ items, bounds }: RangeItemsProps) {
  const last = items.length - 1;
  return (
    <View aria-hidden style={stylesBase.items}>
      {items.map(({ index, text }, place) => {
        const isEnd = place === 0 || place === last;
        const isChosen = index >= bounds[0] && index <= bounds[1];
        return (
          // An inner name takes twice the room of an outer one, which puts its middle under its step.
          <View key={index} style={isEnd ? stylesBase.end : stylesBase.inner}>
            <Typography
              size="xs"
              align={place === 0 ? 'left' : place === last ? 'right' : 'center'}
              kind={isChosen ? 'primary-1-600' : 'primary-1-300'}
              style={place === 0 ? stylesBase.first : place === last && stylesBase.last}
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
  // A long word reaches into the room beside the next name.
  first: { marginRight: -12 },
  last: { marginLeft: -12 },
});
