/*
 * Chooses between three states of the live lobby: an error with a retry, placeholders, or the
 * tables themselves. The hook supplies both lists and the request, and the choice depends on
 * whether there is anything to show, and then on the request's status. Tables already loaded
 * therefore stay visible during a refetch or after a failed one.
 */
import { StyleSheet, View } from 'react-native';
import { LiveDealersCard } from '@/_services/games/cards/LiveDealersCard';
import { useCardRatio } from '@/_services/games/cards/useCardRatio';
import { useCasinoCardWidth } from '@/_services/games/cards/useCasinoCardWidth';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { LoadingFailed } from '@/ui/feedback';
import { CardPlaceholder } from '../CardPlaceholder';
import { LiveDealersPromo } from './LiveDealersPromo';
import { useLiveDealersList } from './useLiveDealersList';

/** Carousel of promoted tables above a grid of other tables. */
export function LiveDealersList() {
  const { cardCount, liveDealersGames, liveDealersPromo, request } = useLiveDealersList();
  // Placeholders and real cards share this style, so the grid keeps its shape. Its values come
  // from hooks, so the line has to stay above the early returns.
  const cardStyle = { width: useCasinoCardWidth({ isLd: true }), aspectRatio: useCardRatio({ isLd: true }) };

  // Both lists have to be empty: promoted tables alone are enough to show the page.
  const isEmpty = liveDealersPromo.length + liveDealersGames.length === 0;
  if (isEmpty && request.status === ERequestStatus.REJECTED) return <LoadingFailed retry={request.retry} />;
  // A failed request has already returned above, so this covers one that hasn't started or is
  // still running. A finished request without tables goes on to the last return and shows an empty
  // grid.
  if (isEmpty && request.status !== ERequestStatus.FULFILLED) {
    // Placeholders of the same size, so that the page doesn't jump.
    return (
      <View style={stylesBase.block}>
        <LiveDealersPromo />
        <View style={stylesBase.grid}>
          {Array.from({ length: cardCount }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: placeholders have no id
            <View key={index} style={cardStyle}>
              <CardPlaceholder />
            </View>
          ))}
        </View>
      </View>
    );
  }
  // The grid shows at most cardCount tables, the same number as the placeholders. With a count of
  // 12 and 30 tables, the first 12 appear; with 5 tables, all 5 do.
  return (
    <View style={stylesBase.block}>
      {liveDealersPromo.length > 0 && <LiveDealersPromo liveDealersPromo={liveDealersPromo} />}
      <View style={stylesBase.grid}>
        {liveDealersGames.slice(0, cardCount).map((game) => (
          <View key={game.gid} style={cardStyle}>
            <LiveDealersCard game={game} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The grid wraps by itself, so the number of columns follows from the card width and the gap of 8.
 */
const stylesBase = StyleSheet.create({
  block: { gap: 8, marginBottom: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
