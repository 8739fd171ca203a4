import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { usePrizeText } from '@/_services/promotions/cards/PrizeView';
import { PromoCard } from '@/_services/promotions/cards/PromoCard';
import { PromoCardCountdown } from '@/_services/promotions/cards/PromoCardCountdown';
import { PromoCardInfo } from '@/_services/promotions/cards/PromoCardInfo';
import { PromoCardNote } from '@/_services/promotions/cards/PromoCardNote';
import { PromoCardStat } from '@/_services/promotions/cards/PromoCardStat';
import { Amount } from '@/_services/user/amount';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { CardBadge, CardFooter, CardMediaOverlay, CardMediaPrize } from '@/ui/card';
import { useRenderHTMLHelper } from '@/ui/html/useRenderHTMLHelper';
import { IconBox } from '@/ui/icon-box';
import { Typography } from '@/ui/typography';
import type { Lottery } from '../types';

interface LotteryCardProps {
  promo: Lottery;
  style?: StyleProp<ViewStyle>;
}

export function LotteryCard({ promo, style }: LotteryCardProps) {
  const { t } = useTranslation();
  const gameCurrency = useSelector(getUserGameCurrencySelector);
  const { currentState, maxDailyTickets, prizeFundAmount, prizeFund } = promo;
  // Opens links to the app's own pages in the app.
  const openServerLink = useRenderHTMLHelper().onPressATag();
  const openPage = () => {
    if (promo.manualDrawUrl) openServerLink(promo.manualDrawUrl);
    else go(`/lotteries/${promo.slug}`);
  };

  return (
    <PromoCard
      promo={promo}
      icon="lottery"
      picture={promo.imageSrc}
      openPage={openPage}
      style={style}
      footer={
        <CardFooter center>
          {/* Only the ticket price has a colon. */}
          <PromoCardStat title={t('Your tickets')}>{promo.userTickets}</PromoCardStat>
          <PromoCardInfo onPress={openPage} />
          <PromoCardStat title={`${t('Ticket price')}:`}>
            <Amount value={promo.ticketPrice} currency={gameCurrency} />
          </PromoCardStat>
        </CardFooter>
      }
    >
      <CardMediaOverlay
        right={
          !!maxDailyTickets && (
            <PromoCardNote style={{ alignItems: 'flex-end' }}>
              <CardBadge right={<IconBox icon="lottery" kind="info" sizeIcon={16} sizeWrap={16} radial />}>
                <Typography size="sm" strong align="right">
                  {maxDailyTickets}
                </Typography>
              </CardBadge>
              <Typography size="xs" transforms="capitalize">
                {t('daily max')}
              </Typography>
            </PromoCardNote>
          )
        }
      />
      <CardMediaPrize
        title={t('Prize fund')}
        // Only prizes in money have an amount.
        subtitle={usePrizeText(prizeFundAmount || prizeFund)}
        count={
          <PromoCardCountdown status={currentState} counter={promo.nextStateCounter} finishDate={promo.finishDate} />
        }
      />
    </PromoCard>
  );
}
