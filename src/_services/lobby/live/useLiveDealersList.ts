import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getLiveDealersPromo } from '@/_services/games/actions';
import { getLiveDealersPromoSelector } from '@/_services/games/selectors';
import { useFetch } from '@/core/queries/useFetch';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';

const wideCards = { breakpoint: 800, cardWidth: 270 };
const narrowCards = { breakpoint: 769, cardWidth: 192 };
/** Space beside the grid in wide windows. */
const MARGINS = 192;
const GAP = 8;

export function useLiveDealersCardCount() {
  const { width } = useWindowDimensions();
  const { breakpoint, cardWidth } =
    useSelector(getLayoutVersionSelector) === ELayoutVersion.B2B1 ? wideCards : narrowCards;
  if (width < breakpoint) return 4;
  const fitting = Math.floor((width - MARGINS + GAP) / (cardWidth + GAP));
  // Two columns don't count, so just above the breakpoint only promoted tables show.
  const columns = fitting - 2;
  return 2 * columns;
}

export function useLiveDealersList() {
  const cardCount = useLiveDealersCardCount();
  const { games, promo, status } = useSelector(getLiveDealersPromoSelector);
  // The server expects this limit for a grid of `cardCount` tables.
  const request = useFetch(status, getLiveDealersPromo({ limit: cardCount * 2 + 4 }));
  return { cardCount, liveDealersGames: games, liveDealersPromo: promo, request };
}
