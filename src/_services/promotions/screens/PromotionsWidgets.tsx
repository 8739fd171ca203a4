/*
 * Turns the data of one hook into a single list of promotion cards, for either the casino or the
 * sport section. Sport quests come before sport widgets in that list, and the casino section has
 * widgets alone.
 */
import { StyleSheet, View } from 'react-native';
import { Preloader } from '@/ui/feedback';
import { LongList } from '@/ui/scroll/LongList';
import { SportQuestCard } from '../cards/SportQuestCard';
import { WidgetCard } from '../cards/WidgetCard';
import { usePromotionsWidgetsGetData } from '../hooks';

interface PromotionsWidgetsProps {
  /** Shows sport quests and sportsbook widgets instead of casino widgets. */
  isPromotionsSport?: boolean;
}

export function PromotionsWidgets({ isPromotionsSport = false }: PromotionsWidgetsProps) {
  const data = usePromotionsWidgetsGetData();
  // The empty array lets the length check and the list below treat both sections alike.
  const quests = isPromotionsSport ? data.promotionsSportQuest : [];
  const widgets = isPromotionsSport ? data.promotionsSportWidget : data.promotionsWidget;
  // Only a fallback: the promotions page shows this section once it has entries.
  if (quests.length + widgets.length === 0) return <Preloader />;
  // Both kinds of card share one array, so a quest's `id` must differ from every widget's `_id`
  // for React to tell the cards apart.
  return (
    <View style={stylesBase.list}>
      <LongList name="promotions">
        {[
          ...quests.map((quest) => <SportQuestCard key={quest.id} promo={quest} style={stylesBase.card} />),
          ...widgets.map((widget) => <WidgetCard key={widget._id} promo={widget} style={stylesBase.card} />),
        ]}
      </LongList>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  list: { gap: 16, paddingVertical: 8 },
  card: { width: '100%' },
});
