/*
 * Shows the games of one category and section as a swipeable row inside the frame for the current
 * layout. The layout version decides the card size and the place of the title. While games are
 * loading, placeholders of the same size fill the row, and they also stand in until the row comes
 * near the visible area. The scroll offset is kept in the history entry, so a row can reopen where
 * the player left it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GameCard } from '@/_services/games/cards/GameCard';
import { type CasinoGame, EGameSections, type LiveDealersGame } from '@/_services/games/types';
import type { GameCategory } from '@/core/init-data/records';
import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { useHistoryMemory } from '@/core/routing/useHistoryState';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { RenderWhenNear } from '@/ui/scroll/RenderWhenNear';
import { SwiperFlatList } from '@/ui/swiper';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { CardPlaceholder } from './CardPlaceholder';
import { GamesRowFrame } from './GamesRowFrame';
import { GamesSectionIcon } from './GamesSectionIcon';
import { GAP, rowLayouts } from './rowLayouts';

interface HomepageGamesSliderProps {
  /**
   * May contain games of several sections; those of other sections are filtered out below.
   */
  gameList?: (CasinoGame | LiveDealersGame)[];
  config: GameCategory;
  type?: EGameSections;
  isLoading?: boolean;
}

/** Memoized, since a lobby has many rows. */
export const HomepageGamesSlider = memo(function HomepageGamesSlider({
  gameList = [],
  config,
  type = EGameSections.CASINO,
  isLoading = false,
}: HomepageGamesSliderProps) {
  const { t } = useTranslation();
  // The key combines section and slug, so two sections with the same category don't share a scroll
  // offset.
  const { restore, save } = useHistoryMemory<number>(`row ${type} ${config.slug}`);
  const themed = useStylesTheme(getStylesTheme);
  const { hasSideTitle, cards } = rowLayouts[useSelector(getLayoutVersionSelector)];
  const { width, height } = cards[type];

  // The placeholders, the last button and the empty check depend on this filtered list, not on the
  // full one.
  const games = gameList.filter(({ section }) => section === type);
  // An empty row disappears with its title, unless its games may still arrive. The return has to
  // stay below the hooks, since React needs the same hooks on each render.
  if (!games.length && !isLoading) return null;

  // Shared by the title column and the button at the end of the row.
  const openCategory = () => go(config.url);
  // The gap is padding inside the cell, so the card itself keeps the layout's width. The cell must
  // be as wide as the list's componentWidth, or the offsets would drift a little further with each
  // card.
  const cell = [stylesBase.cell, { width: width + GAP, height }];
  const arrow = <Icon name="arrow-2" />;

  // Built from the same cells as the real cards, so nothing shifts when the games replace them.
  const placeholders = (
    <View style={stylesBase.placeholders}>
      {[1, 2, 3].map((index) => (
        <View key={index} style={cell}>
          <CardPlaceholder />
        </View>
      ))}
    </View>
  );
  return (
    <GamesRowFrame config={config} height={height} hasSideTitle={hasSideTitle} onPress={openCategory}>
      {games.length ? (
        <RenderWhenNear placeholder={placeholders}>
          <SwiperFlatList
            // null stands for the "Show More" button.
            data={[...games, null]}
            componentWidth={width + GAP}
            startOffset={restore()}
            onScrollEnd={save}
            // Few cards, since several rows mount at once.
            windowSize={3}
            // Adds cards quickly during a swipe.
            updateCellsBatchingPeriod={50}
            withArrowLeft
            withArrowRight
            leftArrowComponent={arrow}
            rightArrowComponent={arrow}
            renderItem={({ item: game }) => (
              <View style={cell}>
                {game ? (
                  <GameCard game={game} />
                ) : (
                  <View style={[stylesBase.more, themed.more]}>
                    <GamesSectionIcon config={config} size={48} />
                    <Button kind="primary1" size="s" text={t('Show More')} onPress={openCategory} />
                  </View>
                )}
              </View>
            )}
          />
        </RenderWhenNear>
      ) : (
        placeholders
      )}
    </GamesRowFrame>
  );
});

const stylesBase = StyleSheet.create({
  cell: { paddingRight: GAP },
  more: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, borderRadius: 6 },
  placeholders: { flexDirection: 'row', overflow: 'hidden' },
});

const getStylesTheme = ({ colors }: Theme) => ({ more: { backgroundColor: colors['secondary-18'] } });
