import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CasinoCard } from '@/_services/games/cards/CasinoCard';
import type { CasinoGame } from '@/_services/games/types';
import { usePlaceMemory } from '@/core/routing/usePlaceState';
import { SwiperFlatList } from '@/ui/swiper-flat-list';
import { Tabs, TabTile } from '@/ui/tabs';
import { GamesSliderTitle } from './GamesSliderTitle';
import { GAP } from './looks';
import { SideTitledRow } from './SideTitledRow';

interface SwitchValue {
  /** Of the tab. */
  label?: string;
  /** What the label stands for. */
  name: string;
  list: CasinoGame[];
  /** Makes the copy of a game that its card shows. */
  gameModifier: (game: CasinoGame) => CasinoGame;
}

/** A row of casino games whose tabs switch between its lists. */
export function MainSliderWithSwitcher({ values, sliderTitle }: { values: SwitchValue[]; sliderTitle: string }) {
  const [selected, setSelected] = useState(() =>
    Math.max(
      values.findIndex(({ list }) => list.length),
      0,
    ),
  );
  const { recall, keep } = usePlaceMemory<number>(`${sliderTitle} ${selected}`);
  const shown = values[selected];
  if (!shown) return null;

  return (
    <SideTitledRow
      height={HEIGHT}
      side={
        <GamesSliderTitle
          title={sliderTitle}
          isActive={selected === 1}
          element={
            <Tabs kind="primary" style={stylesBase.tabs}>
              {values.map(({ label, name }, index) => (
                <TabTile
                  // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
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
        // Another list begins at its first game.
        key={selected}
        data={shown.list}
        componentWidth={WIDTH}
        startOffset={recall()}
        onScrollEnd={keep}
        withArrowRight
        renderItem={({ item: game }) => (
          <View style={stylesBase.cell}>
            <CasinoCard game={shown.gameModifier(game)} />
          </View>
        )}
      />
    </SideTitledRow>
  );
}

const WIDTH = 192;
const HEIGHT = 216;

const stylesBase = StyleSheet.create({
  tabs: { width: 82 },
  cell: { width: WIDTH, height: HEIGHT, paddingRight: GAP },
});
