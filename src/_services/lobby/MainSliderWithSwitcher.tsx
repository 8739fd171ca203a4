/*
 * Keeps the index of the selected tab and derives the rest from it: the list shown, the colour of
 * the title and the key for the stored scroll offset. The tabs sit inside the rotated title and
 * change the index. Each list brings its own function that adapts a game just before its card is
 * drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CasinoCard } from '@/_services/games/cards/CasinoCard';
import type { CasinoGame } from '@/_services/games/types';
import { useHistoryMemory } from '@/core/routing/useHistoryState';
import { SwiperFlatList } from '@/ui/swiper';
import { Tabs, TabTile } from '@/ui/tabs';
import { GamesSliderTitle } from './GamesSliderTitle';
import { GAP } from './rowLayouts';
import { SideTitledRow } from './SideTitledRow';

interface SwitchValue {
  label?: string;
  /** Accessibility label of the tab. */
  name: string;
  list: CasinoGame[];
  /**
   * Runs on each render of a card, so it should be cheap and return a new object instead of
   * changing the game.
   */
  gameModifier: (game: CasinoGame) => CasinoGame;
}

/** Row of casino games with tabs for two lists. */
export function MainSliderWithSwitcher({ values, sliderTitle }: { values: SwitchValue[]; sliderTitle: string }) {
  // Starts on the first tab that has games: with lists of 0 and 5 games, that is index 1. If all
  // are empty, findIndex gives -1 and Math.max turns it into 0. This runs once on mount, so lists
  // that arrive later don't switch the tab.
  const [selected, setSelected] = useState(() =>
    Math.max(
      values.findIndex(({ list }) => list.length),
      0,
    ),
  );
  // The index is part of the key, so each tab remembers its own offset.
  const { restore, save } = useHistoryMemory<number>(`${sliderTitle} ${selected}`);
  const selectedValue = values[selected];
  // Covers an empty array of values, where index 0 has no entry.
  if (!selectedValue) return null;

  return (
    <SideTitledRow
      height={CARD_HEIGHT}
      side={
        <GamesSliderTitle
          length={CARD_HEIGHT}
          title={sliderTitle}
          // The title's colour tells the two lists apart.
          isActive={selected === 1}
          element={
            <Tabs kind="primary" style={stylesBase.tabs}>
              {values.map(({ label, name }, index) => (
                <TabTile
                  // biome-ignore lint/suspicious/noArrayIndexKey: the tabs never change their order
                  key={index}
                  index={index}
                  size="s"
                  kind="primary"
                  text={label}
                  accessibilityLabel={name}
                  active={index === selected}
                  onChange={setSelected}
                />
              ))}
            </Tabs>
          }
        />
      }
    >
      <SwiperFlatList
        // Remounts for each list, so that it starts at its own scroll position.
        key={selected}
        data={selectedValue.list}
        componentWidth={CARD_WIDTH}
        startOffset={restore()}
        onScrollEnd={save}
        withArrowRight
        renderItem={({ item: game }) => (
          <View style={stylesBase.cell}>
            <CasinoCard game={selectedValue.gameModifier(game)} />
          </View>
        )}
      />
    </SideTitledRow>
  );
}

/**
 * Includes the gap, which is padding inside the cell, so the card is narrower by GAP. The list
 * scrolls in steps of this width.
 */
const CARD_WIDTH = 192;
const CARD_HEIGHT = 216;

const stylesBase = StyleSheet.create({
  tabs: { width: 82 },
  cell: { width: CARD_WIDTH, height: CARD_HEIGHT, paddingRight: GAP },
});
