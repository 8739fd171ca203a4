import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ContestCard } from '@/_services/contests/cards/ContestCard';
import { useAllPromoContestsGetData } from '@/_services/contests/hooks';
import { LotteryCard } from '@/_services/lotteries/cards/LotteryCard';
import { useAllPromoLotteriesGetData } from '@/_services/lotteries/hooks';
import { SportQuestCard } from '@/_services/promotions/cards/SportQuestCard';
import { usePromotionsWidgetsGetData } from '@/_services/promotions/hooks';
import { Rebate } from '@/_services/rebate/screens/Rebate';
import { TournamentCard } from '@/_services/tournaments/cards/TournamentCard';
import { useAllPromoTournamentsGetData } from '@/_services/tournaments/hooks';
import { Amount } from '@/_services/user/amount';
import { useUser } from '@/_services/user/hooks';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { LongList } from '@/ui/scroll/LongList';
import { Typography } from '@/ui/typography';
import { useVipMessages } from '../messages';
import { Perk } from './Perk';
import { StatusBonuses } from './StatusBonuses';

/** The player's VIP status, bonuses and active promotions. */
export function MyPromotionsPage() {
  return (
    <View style={stylesBase.page}>
      <MyPromotionsHeader />
      <Perk />
      <StatusBonuses />
      <TournamentsList />
    </View>
  );
}

/** The player's rebate and cashback. */
export function MyPromotionsHeader() {
  const { cashback } = useVipMessages();
  const user = useUser();
  const hasRebate = useSelector(getIsServiceEnabledSelector(EInitDataServices.REBATE));
  if (!user) return null;
  return (
    <View style={stylesBase.header}>
      {hasRebate && <Rebate titleColor="primary-1-300" amountColor="primary-1-600" />}
      <View style={stylesBase.row}>
        <Typography kind="primary-1-300">{cashback}</Typography>
        <Typography kind="primary-1-600">
          <Amount value={Number(user.cashback_amount) || 0} currency={user.currency} />
        </Typography>
      </View>
    </View>
  );
}

/** Cards of all sport quests, and of the active competitions in which the player takes part. */
export function TournamentsList() {
  const { promotionsSportQuest } = usePromotionsWidgetsGetData();
  const { tournamentsActive } = useAllPromoTournamentsGetData();
  const { contestsActive } = useAllPromoContestsGetData();
  const { lotteriesActive } = useAllPromoLotteriesGetData();
  return (
    <View style={stylesBase.list}>
      <LongList name="promotions">
        {[
          ...promotionsSportQuest.map((quest) => (
            <SportQuestCard key={quest.id} promo={quest} style={stylesBase.card} />
          )),
          ...tournamentsActive.map(
            (promo) => promo.userStatus && <TournamentCard key={promo._id} promo={promo} style={stylesBase.card} />,
          ),
          ...contestsActive.map(
            (promo) =>
              Number(promo.userStatus?.current_bets_sum) > 0 && (
                <ContestCard key={promo.slug} promo={promo} style={stylesBase.card} />
              ),
          ),
          ...lotteriesActive.map(
            (promo) => promo.userTickets > 0 && <LotteryCard key={promo.slug} promo={promo} style={stylesBase.card} />,
          ),
        ]}
      </LongList>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  page: { gap: 24, paddingVertical: 16 },
  header: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  list: { gap: 16 },
  card: { width: '100%' },
});
