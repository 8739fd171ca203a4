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
        <View key={game.gid} style={stylesBase.margin}>
          <View style={isLiveTable(game) ? stylesBase.table : stylesBase.game}>
            <GameCard game={game} onClickCallback={onPlayAction} />
          </View>
        </View>
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  margin: { margin: 8 },
  table: { width: 292, height: 256 },
  game: { width: 192, height: 168 },
});
