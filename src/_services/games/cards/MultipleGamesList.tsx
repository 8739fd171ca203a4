import { StyleSheet, View } from 'react-native';
import { type CasinoGame, EGameSections, type LiveDealersGame } from '@/_services/games/types';
import { CasinoCard } from './CasinoCard';
import { LiveDealersCard } from './LiveDealersCard';

interface MultipleGamesListProps {
  games?: (CasinoGame | LiveDealersGame)[];
  /** Told when one of them is started. */
  onPlayAction?: () => void;
}

/** Games of both sections one under the other. */
export function MultipleGamesList({ games = [], onPlayAction }: MultipleGamesListProps) {
  return (
    <View style={stylesBase.column}>
      {games.map((game) => (
        <View key={game.gid} style={stylesBase.margin}>
          {isLiveTable(game) ? (
            <View style={stylesBase.table}>
              <LiveDealersCard game={game} onClickCallback={onPlayAction} />
            </View>
          ) : (
            <View style={stylesBase.game}>
              <CasinoCard game={game} onClickCallback={onPlayAction} />
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const isLiveTable = (game: CasinoGame | LiveDealersGame): game is LiveDealersGame =>
  game.section === EGameSections.LIVEDEALERS;

const stylesBase = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  margin: { margin: 8 },
  table: { width: 292, height: 256 },
  game: { width: 192, height: 168 },
});
