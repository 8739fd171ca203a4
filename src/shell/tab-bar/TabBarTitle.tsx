import { StyleSheet, View } from 'react-native';
import type { ColorToken } from '@/ui/theme';
import { LimitTextScale, Typography } from '@/ui/typography';

/** Matches words that need a smaller font to fit in an item or tile. */
export const LONG_WORD = /\S{10}/;

/** Factor up to which the phone's text size setting can enlarge a long word without cutting it off. */
const MAX_LONG_WORD_SCALE = 1.15;

/** Title of a tab bar item, which extends into the item's margins. */
export function TabBarTitle({ title, color }: { title: string; color: ColorToken }) {
  const isLong = LONG_WORD.test(title);
  return (
    <LimitTextScale>
      <View style={stylesBase.title}>
        <Typography
          kind={color}
          size={isLong ? 'xxs' : 'sm'}
          lineHeight="sm"
          strong
          align="center"
          numberOfLines={1}
          {...(isLong && { maxFontSizeMultiplier: MAX_LONG_WORD_SCALE })}
        >
          {title}
        </Typography>
      </View>
    </LimitTextScale>
  );
}

const stylesBase = StyleSheet.create({ title: { alignSelf: 'stretch', marginHorizontal: -8 } });
