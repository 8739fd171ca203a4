import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getLiveDealersPromo } from '@/_services/games/actions';
import { getLiveDealersPromoSelector } from '@/_services/games/selectors';
import { useFetch } from '@/core/queries/useFetch';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';

// Card widths in windows that are wider than the breakpoint.
const wide = { breakpoint: 800, cardWidth: 270 };
const narrow = { breakpoint: 769, cardWidth: 192 };
const GAP = 8;

/** Returns the number of tables in the grid. */
export function useLiveDealersCardCount() {
  const { width } = useWindowDimensions();
  const { breakpoint, cardWidth } = useSelector(getLayoutVersionSelector) === ELayoutVersion.B2B1 ? wide : narrow;
  if (width < breakpoint) return 4;
  const columns = Math.floor((width - 192 + GAP) / (cardWidth + GAP)) - 2;
  return 2 * columns;
}

/** Loads and returns the promoted tables and those of the grid. */
export function useLiveDealersList() {
  const cardCount = useLiveDealersCardCount();
  const { games, promo, status } = useSelector(getLiveDealersPromoSelector);
  const request = useFetch(status, getLiveDealersPromo({ limit: cardCount * 2 + 4 }));
  return { cardCount, liveDealersGames: games, liveDealersPromo: promo, request };
}
