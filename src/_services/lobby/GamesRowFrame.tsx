/*
 * Lays out a lobby row in one of two ways, chosen by the caller's flag. Either a heading stands
 * above the games, or a rotated title with the category's icon stands in a column beside them, and
 * that column is pressable. The games come in as children and get the same height in both cases.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { GameCategory } from '@/core/init-data/records';
import { Typography } from '@/ui/typography';
import { GamesSectionIcon } from './GamesSectionIcon';
import { GamesSliderTitle } from './GamesSliderTitle';
import { GAP } from './rowLayouts';
import { SideTitledRow } from './SideTitledRow';

interface GamesRowFrameProps {
  config: GameCategory;
  height: number;
  hasSideTitle: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** Row of a category: its title above or beside the games. */
export function GamesRowFrame({ config, height, hasSideTitle, onPress, children }: GamesRowFrameProps) {
  // Here the height applies to the games alone and the heading adds to it. The icon and onPress
  // have no part in this layout.
  if (!hasSideTitle) {
    return (
      <View style={stylesBase.row}>
        <Typography size="xl" strong kind="primary-1-400" role="heading" style={stylesBase.title}>
          {config.title}
        </Typography>
        <View style={{ height }}>{children}</View>
      </View>
    );
  }
  // The column is as high as the row, and the title is rotated, so the row's height is passed on
  // as the title's length.
  return (
    <SideTitledRow
      height={height}
      side={
        <Pressable
          accessibilityRole="link"
          accessibilityLabel={config.title}
          style={({ pressed }) => [stylesBase.side, pressed && stylesBase.pressed]}
          onPress={onPress}
        >
          <GamesSliderTitle
            length={height}
            title={config.title}
            element={
              <View style={stylesBase.icon}>
                <GamesSectionIcon config={config} size={32} />
              </View>
            }
          />
        </Pressable>
      }
    >
      {children}
    </SideTitledRow>
  );
}

/**
 * In the side style the spread has to come first: absoluteFill sets right to 0, and the later
 * value replaces it.
 */
const stylesBase = StyleSheet.create({
  row: { marginBottom: 16 },
  title: { marginBottom: 8 },
  // Extends into the gap before the first game, for a larger touch target.
  side: { ...StyleSheet.absoluteFill, right: -GAP },
  pressed: { opacity: 0.7 },
  // Turns the icon upright in the rotated title.
  icon: { transform: [{ rotate: '90deg' }] },
});
