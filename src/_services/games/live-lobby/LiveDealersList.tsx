/*
 * Lays out the live lobby from the data of `useLiveDealersList`: the carousel takes the promoted
 * tables and the grid takes the rest. The carousel is left out when there are no promoted tables.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LiveDealersCard } from '@/_services/games/cards/LiveDealersCard';
import { useCasinoCardWidth } from '@/_services/games/cards/useCasinoCardWidth';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { LiveDealersPromo } from './LiveDealersPromo';
import { useLiveDealersList } from './useLiveDealersList';

/** Promoted tables in a carousel, above a grid of others. */
export function LiveDealersList() {
  // `cardCount` is the upper limit of the grid: with 12 games and a count of 9, the last three
  // aren't rendered.
  const { cardCount, liveDealersGames, liveDealersPromo } = useLiveDealersList();
  const width = useCasinoCardWidth({ isLd: true });
  // Width divided by height, so a card 228 wide is 200 high with B2B1 and 228 high otherwise.
  const aspectRatio = useSelector(getLayoutVersionSelector) === ELayoutVersion.B2B1 ? 1.14 : 1;

  return (
    <View style={stylesBase.block}>
      {liveDealersPromo.length > 0 && <LiveDealersPromo liveDealersPromo={liveDealersPromo} />}
      <View style={stylesBase.grid}>
        {liveDealersGames.slice(0, cardCount).map((game) => (
          <View key={game.gid} style={{ width, aspectRatio }}>
            <LiveDealersCard game={game} />
          </View>
        ))}
      </View>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  block: { gap: 8, marginBottom: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
