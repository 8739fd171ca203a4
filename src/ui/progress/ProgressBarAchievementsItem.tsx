/*
 * Draws a round marker centred on a point along its parent's width, with an optional small icon.
 * Position and shape come from the props and static styles, the background from the theme, where
 * the active colour overrides the normal one.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';

export interface ProgressBarAchievementsItemProps {
  /** Position in percent of the bar's width. */
  offset?: number;
  icon?: IconName;
  isActive?: boolean;
}

/** A milestone on the progress bar. */
export function ProgressBarAchievementsItem({ offset = 0, icon, isActive }: ProgressBarAchievementsItemProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={[stylesBase.item, themed.item, isActive && themed.active, { left: `${offset}%` }]}>
      {icon && <Icon name={icon} size={10} />}
    </View>
  );
}

/**
 * Half of it is also the negative left margin: at 50% of a bar 300 wide, the circle spans 140 to
 * 160.
 */
const SIZE = 20;

const stylesBase = StyleSheet.create({
  item: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    marginLeft: -SIZE / 2,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

const getStylesTheme = ({ colors }: Theme) => ({
  item: { backgroundColor: colors['primary-1-200'] },
  active: { backgroundColor: colors['brand-color-2-500'] },
});
