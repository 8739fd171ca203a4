import { StyleSheet, View } from 'react-native';
import type { CasinoGame, LiveDealersGame } from '../types';
import { GameCard, isLiveTable } from './GameCard';

interface MultipleGamesListProps {
  games?: (CasinoGame | LiveDealersGame)[];
  /** Called when a game is opened. */
  onPlayAction?: () => void;
}

/** Column of casino games and live tables. */
export function MultipleGamesList({ games = [], onPlayAction }: MultipleGamesListProps) {
  return (
    <View style={stylesBase.column}>
      {games.map((game) => (
        <View key={game.gid} style={isLiveTable(game) ? stylesBase.table : stylesBase.game}>
          <GameCard game={game} onClickCallback={onPlayAction} />
        </View>
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  table: { width: 292, height: 256, margin: 8 },
  game: { width: 192, height: 168, margin: 8 },
});
