/*
 * Shows a table's limits on the left of a strip and its player count, with an icon, on the right.
 * The left group is rendered even without limits, because `space-between` needs it to keep the
 * players on the right.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

export interface CardLiveDealersV2Props {
  limits?: string;
  /**
   * Shown only together with `limits`.
   */
  limitsTitle?: string;
  /**
   * Without a value the icon remains, with no number beside it.
   */
  players?: number | string | null;
  isBig?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Limits and number of players of a live table in one line. */
export function CardLiveDealersV2({ limits, limitsTitle, players, isBig = false, style }: CardLiveDealersV2Props) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={[stylesBase.strip, themed.strip, isBig && stylesBase.big, style]}>
      <View style={stylesBase.limitsGroup}>
        {!!limits && (
          <>
            <Typography size="xs" kind="secondary-17" numberOfLines={1} style={stylesBase.limits}>
              {limits}
            </Typography>
            <Typography size="xxs" kind="primary-1-300" transforms="uppercase">
              {limitsTitle}
            </Typography>
          </>
        )}
      </View>
      <View style={stylesBase.group}>
        <Icon name="user" size={16} />
        <Typography size="xs" kind="secondary-17">
          {players}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The limits' line height equals the group's height of 20, so exactly one line is visible and a
 * wrapped title falls outside; change both together. In the normal strip the group has 2 above and
 * below it. In the big one, 48 less the padding leaves 32, and the content sits at the top.
 */
const stylesBase = StyleSheet.create({
  strip: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 8,
  },
  big: { height: 48, padding: 8, alignItems: 'flex-start' },
  group: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // `row-reverse` puts the title first. Without enough space, the title wraps to a second line and is clipped.
  limitsGroup: {
    flexShrink: 1,
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    columnGap: 8,
    height: 20,
    overflow: 'hidden',
  },
  limits: { maxWidth: '100%', lineHeight: 20 },
});

const getStylesTheme = ({ colors }: Theme) => ({ strip: { backgroundColor: colors['secondary-18'] } });
