/*
 * Shows the free-money promotions as one list of cards. The hook loads them and returns them in
 * order, already filtered by language, and `renderCard` picks the card that fits each type.
 */
import { StyleSheet, View } from 'react-native';
import { ContestCard } from '@/_services/contests/cards/ContestCard';
import { LotteryCard } from '@/_services/lotteries/cards/LotteryCard';
import { WidgetCard } from '@/_services/promotions/cards/WidgetCard';
import { EAllPromoType } from '@/_services/promotions/enums';
import { TournamentCard } from '@/_services/tournaments/cards/TournamentCard';
import { Preloader } from '@/ui/feedback';
import { LongList } from '@/ui/scroll/LongList';
import { useFreeMoneyGetData } from '../hooks';
import type { FreeMoneyWidget } from '../types';

/** Free-money section of the promotions page. */
export function FreeMoney() {
  const { freeMoneyWidgets } = useFreeMoneyGetData();
  // Only a fallback: the promotions page shows this section once it has entries.
  if (!freeMoneyWidgets.length) return <Preloader />;
  return (
    <View>
      <LongList name="promotions">{freeMoneyWidgets.map(renderCard)}</LongList>
    </View>
  );
}

/**
 * Keys come from the promotion rather than its position, so a card keeps its state when entries
 * before it appear or vanish. Contests use the slug, tournaments and lotteries the `_id`, and
 * widgets their `customId`.
 */
function renderCard(promo: FreeMoneyWidget) {
  switch (promo.promo_type) {
    case EAllPromoType.CONTEST:
      return <ContestCard key={promo.slug} promo={promo} style={stylesBase.card} />;
    case EAllPromoType.TOURNAMENT:
      return <TournamentCard key={promo._id} promo={promo} style={stylesBase.card} />;
    case EAllPromoType.LOTTERY:
      return <LotteryCard key={promo._id} promo={promo} style={stylesBase.card} />;
    case EAllPromoType.WIDGET:
      return <WidgetCard key={promo.customId} promo={promo} style={stylesBase.card} />;
    // A type without a card is skipped instead of breaking the list.
    default:
      return null;
  }
}

const stylesBase = StyleSheet.create({
  card: { width: '100%', marginVertical: 8 },
});
