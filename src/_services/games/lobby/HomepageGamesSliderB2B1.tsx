/*
 * Renders one category as a fixed-height row: a narrow side column with the turned title, and
 * beside it a horizontal list of cards. The side column and the button after the last game share
 * one handler that opens the category's page. Without games the row renders nothing, so it leaves
 * no gap in the lobby.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CasinoCardB2B1 } from '@/_services/games/cards/CasinoCard';
import { useGamesTranslationMessages } from '@/_services/games/messages';
import type { CasinoGame } from '@/_services/games/types';
import type { GameCategory } from '@/core/init-data/types';
import { historyInstance } from '@/core/routing/history';
import { useMakeUrl } from '@/core/routing/hooks';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { SwiperFlatList } from '@/ui/swiper-flat-list';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { GamesSectionIcon } from './GamesSectionIcon';
import { GamesSliderTitle } from './GamesSliderTitle';

interface HomepageGamesSliderProps {
  /**
   * Missing when the loaded rows have no entry for the category, which is treated like an empty
   * list.
   */
  gameList?: CasinoGame[];
  config: GameCategory;
}

/** One category's games in the lobby; its title and the last cell lead to the category's own page. */
export function HomepageGamesSliderB2B1({ gameList, config }: HomepageGamesSliderProps) {
  const themed = useStylesTheme(getStylesTheme);
  const { showMore } = useGamesTranslationMessages();
  const { makeUrl } = useMakeUrl();

  // Stands after the hooks, because they must run in the same order on every render, even when the
  // list is empty.
  if (!gameList?.length) return null;

  // Pushes a new history entry, so going back returns to the lobby.
  const openCategory = () => historyInstance.instance.push(makeUrl({ to: config.url }));
  // One element serves both sides of the list.
  const arrow = <Icon name="arrow-2" />;

  return (
    <View style={stylesBase.row}>
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={config.title}
        style={({ pressed }) => [stylesBase.side, themed.side, pressed && stylesBase.pressed]}
        onPress={openCategory}
      >
        <GamesSliderTitle
          title={config.title}
          element={
            <View style={stylesBase.icon}>
              <GamesSectionIcon config={config} size={32} />
            </View>
          }
        />
      </Pressable>
      <View style={stylesBase.list}>
        <SwiperFlatList
          // The item after the last game is the button.
          data={[...gameList, null]}
          componentWidth={CARD_WIDTH + GAP}
          withArrowLeft
          withArrowRight
          leftArrowComponent={arrow}
          rightArrowComponent={arrow}
          renderItem={({ item: game }) =>
            game ? (
              <View style={stylesBase.card}>
                <CasinoCardB2B1 game={game} />
              </View>
            ) : (
              <View style={stylesBase.more}>
                <Button kind="primary1" size="s" text={showMore} onPress={openCategory} />
              </View>
            )
          }
        />
      </View>
    </View>
  );
}

/**
 * A card and its right margin take 184 + 8 = 192, the `componentWidth` of the list. The cell with
 * the button has no margin and is 192 wide itself, so all cells have the same step. Change these
 * sizes together.
 */
const CARD_WIDTH = 184;
const GAP = 8;
/**
 * Equals the length of the turned line in `GamesSliderTitle`, which has to fill the side column
 * from bottom to top.
 */
const HEIGHT = 216;

/**
 * The side column is positioned absolutely and takes no room in the row. The list's left margin of
 * 40 clears its width of 36 and leaves a gap of 4.
 */
const stylesBase = StyleSheet.create({
  row: { height: HEIGHT, marginBottom: 16 },
  side: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 36, borderRadius: 6, overflow: 'hidden' },
  pressed: { opacity: 0.7 },
  // Upright, though the title's line is turned.
  icon: { transform: [{ rotate: '90deg' }] },
  list: { flex: 1, marginLeft: 40 },
  card: { width: CARD_WIDTH, height: HEIGHT, marginRight: GAP },
  more: { width: CARD_WIDTH + GAP, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
});

/**
 * Only the colour depends on the theme, so the sizes stay in the static styles.
 */
const getStylesTheme = ({ colors }: Theme) => ({ side: { backgroundColor: colors['secondary-4'] } });
