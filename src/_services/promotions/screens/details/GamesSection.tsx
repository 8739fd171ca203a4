/*
 * Shows a competition's games in two grids that fold independently, casino games above live-dealer
 * tables. `useGamesSection` splits the list and holds the folded flags, the counts and the card
 * widths. `GamesSection` passes each half to the generic `Grid`, which cuts the list while folded
 * and reports presses on its button through `onFold`.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { CasinoCard } from '@/_services/games/cards/CasinoCard';
import { LiveDealersCard } from '@/_services/games/cards/LiveDealersCard';
import { useCardRatio } from '@/_services/games/cards/useCardRatio';
import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import { useTranslation } from '@/core/language/useTranslation';
import { ignoreRepeatedPress } from '@/platform/repeatedPress';
import { Button } from '@/ui/button';
import { LongList } from '@/ui/scroll/LongList';
import { DetailsTitle } from './DetailsTitle';
import { useGamesSection } from './useGamesSection';

interface GamesSectionProps {
  /**
   * Both kinds may be mixed in any order. A game whose `section` is neither casino nor live
   * dealers appears in neither grid.
   */
  games: (CasinoGame | LiveDealersGame)[];
  title: string;
}

/** Games that count towards a competition: casino games and live-dealer tables in separate grids. */
export function GamesSection({ games, title }: GamesSectionProps) {
  const section = useGamesSection({ games });
  const casinoRatio = useCardRatio();
  const liveDealersRatio = useCardRatio({ isLd: true });
  return (
    <View style={stylesBase.section}>
      <DetailsTitle>{title}</DetailsTitle>
      <Grid
        games={section.casinoGames}
        count={section.casinoGamesCount}
        isFolded={section.isFoldedCasino}
        onFold={section.showCasinoButton ? section.handleSetCasinoFolder : undefined}
        tile={{ width: section.cardCasinoWidth, aspectRatio: casinoRatio }}
        renderGame={(game) => <CasinoCard game={game} />}
      />
      <Grid
        games={section.liveDealersGames}
        count={section.liveDealersGamesCount}
        isFolded={section.isFoldedLiveDealers}
        onFold={section.showLiveDealersButton ? section.handleSetLdFolder : undefined}
        tile={{ width: section.cardLdWidth, aspectRatio: liveDealersRatio }}
        renderGame={(game) => <LiveDealersCard game={game} />}
      />
    </View>
  );
}

interface GridProps<Game> {
  games: Game[];
  /** Number of games shown while folded. */
  count: number;
  isFolded: boolean;
  /**
   * Left out when folding would hide nothing, and then there is no button: four casino games fit
   * the folded grid, a fifth brings the button.
   */
  onFold?: () => void;
  /**
   * The two values fix the tile's height: a width of 150 with a ratio of 0.75 makes it 200 high.
   */
  tile: { width: number; aspectRatio: number };
  renderGame: (game: Game) => ReactElement;
}

/**
 * `gid` serves as the React key, so it must be unique within a grid. The type parameter ties
 * `games` to `renderGame`, so that each grid's card gets its own kind of game.
 */
function Grid<Game extends { gid: string }>({ games, count, isFolded, onFold, tile, renderGame }: GridProps<Game>) {
  const { t } = useTranslation();
  const toggle = () => {
    onFold?.();
    // The second tap of a double tap would open the game that appears in the button's place.
    ignoreRepeatedPress();
  };
  // A competition may lack one kind of game, and its grid then takes no space. This return has to
  // stay below the `useTranslation` call, since hooks must run on every render.
  if (!games.length) return null;
  // With nine casino games and a `count` of 4, the folded grid shows the first four above "More",
  // the unfolded one all nine above "Less".
  return (
    <>
      <View style={stylesBase.grid}>
        <LongList>
          {(isFolded ? games.slice(0, count) : games).map((game) => (
            <View key={game.gid} style={tile}>
              {renderGame(game)}
            </View>
          ))}
        </LongList>
      </View>
      {onFold && (
        <Button kind="primary1" text={isFolded ? t('More') : t('Less')} style={stylesBase.button} onPress={toggle} />
      )}
    </>
  );
}

const stylesBase = StyleSheet.create({
  section: { gap: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  button: { alignSelf: 'center' },
});
