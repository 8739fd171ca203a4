import { StyleSheet, View } from 'react-native';
import type { ColorToken } from '@/ui/theme';
import { LimitTextScale, Typography } from '@/ui/typography';

/** Needs smaller letters to fit into an item or a tile. */
export const LONG_WORD = /\S{10}/;

/** The name of an item in the bar. It takes the room that the item keeps free on both sides. */
export function TabBarTitle({ title, color }: { title: string; color: ColorToken }) {
  return (
    <LimitTextScale>
      <View style={stylesBase.title}>
        <Typography
          kind={color}
          size={LONG_WORD.test(title) ? 'xxs' : 'sm'}
          lineHeight="sm"
          strong
          align="center"
          numberOfLines={1}
        >
          {title}
        </Typography>
      </View>
    </LimitTextScale>
  );
}

const stylesBase = StyleSheet.create({ title: { alignSelf: 'stretch', marginHorizontal: -8 } });
