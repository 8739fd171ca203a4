import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GameCard } from '@/_services/games/cards/GameCard';
import { type CasinoGame, EGameSections, type LiveDealersGame } from '@/_services/games/types';
import { useTranslation } from '@/core/i18n/useTranslation';
import type { GameCategory } from '@/core/init-data/records';
import { go } from '@/core/routing/history';
import { usePlaceMemory } from '@/core/routing/usePlaceState';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { RenderWhenNear } from '@/ui/scroll/RenderWhenNear';
import { SwiperFlatList } from '@/ui/swiper-flat-list';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { CardPlaceholder } from './CardPlaceholder';
import { GamesRowFrame } from './GamesRowFrame';
import { GamesSectionIcon } from './GamesSectionIcon';
import { GAP, rowLooks } from './looks';

interface HomepageGamesSliderProps {
  gameList?: (CasinoGame | LiveDealersGame)[];
  config: GameCategory;
  /** Games of the other section are left out. */
  type?: EGameSections;
  /** Without games yet, the row holds their places. */
  isLoading?: boolean;
}

/**
 * One category's games in a lobby; its last cell leads to the category's own page. A row is drawn anew for changes of
 * its own only, whatever its neighbours learn.
 */
export const HomepageGamesSlider = memo(function HomepageGamesSlider({
  gameList = [],
  config,
  type = EGameSections.CASINO,
  isLoading = false,
}: HomepageGamesSliderProps) {
  const { t } = useTranslation();
  const { recall, keep } = usePlaceMemory<number>(`row ${type} ${config.slug}`);
  const themed = useStylesTheme(getStylesTheme);
  const { hasSideTitle, cards } = rowLooks[useSelector(getLayoutVersionSelector)];
  const { width, height } = cards[type];

  const games = gameList.filter(({ section }) => section === type);
  if (!games.length && !isLoading) return null;

  const openCategory = () => go(config.url);
  const cell = [stylesBase.cell, { width: width + GAP, height }];
  const arrow = <Icon name="arrow-2" />;

  const places = (
    <View style={stylesBase.places}>
      {[1, 2, 3].map((place) => (
        <View key={place} style={cell}>
          <CardPlaceholder />
        </View>
      ))}
    </View>
  );
  return (
    <GamesRowFrame config={config} height={height} hasSideTitle={hasSideTitle} onPress={openCategory}>
      {games.length ? (
        <RenderWhenNear placeholder={places}>
          <SwiperFlatList
            // The item after the last game is the button.
            data={[...games, null]}
            componentWidth={width + GAP}
            startOffset={recall()}
            onScrollEnd={keep}
            // Many rows come near at once: each begins with few cards, and is quick to add more under a finger.
            windowSize={3}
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
        places
      )}
    </GamesRowFrame>
  );
});

const stylesBase = StyleSheet.create({
  cell: { paddingRight: GAP },
  more: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, borderRadius: 6 },
  places: { flexDirection: 'row', overflow: 'hidden' },
});

const getStylesTheme = ({ colors }: Theme) => ({ more: { backgroundColor: colors['secondary-18'] } });
