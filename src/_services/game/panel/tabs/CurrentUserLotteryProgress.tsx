/*
 * Puts a line with the ticket count and an explanatory tooltip above a progress bar for today.
 * Both parts are drawn from a single lottery record supplied by `useAllPromoLotteriesGetData`.
 */
import { StyleSheet, View } from 'react-native';
import { useAllPromoLotteriesGetData } from '@/_services/lotteries/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { Icon } from '@/ui/icon';
import { IconBox } from '@/ui/icon-box';
import { Tooltip } from '@/ui/tooltip';
import { Typography } from '@/ui/typography';
import { PanelProgress } from './PanelProgress';

/** Shows the player's tickets of the first active lottery, and how many of today's maximum they have earned. */
export function CurrentUserLotteryProgress() {
  const { t } = useTranslation();
  const { lotteriesActive } = useAllPromoLotteriesGetData();
  // An empty list leaves this undefined, and the component then renders nothing. Any further
  // active lotteries are ignored.
  const [lottery] = lotteriesActive;
  if (!lottery) return null;

  // The line and the bar use different counts. With 40 `userTickets`, 3 `userTicketsToday` and a
  // daily maximum of 10, the line says 40 and the bar stands at 3 of 10. The maximum also fills
  // the placeholder in the tooltip's text.
  const { maxDailyTickets, userTickets, userTicketsToday } = lottery;
  return (
    <>
      <View style={stylesBase.row}>
        <Typography kind="primary-1-300">{`${t('Your lottery tickets')}:\u00a0`}</Typography>
        <Icon name="lottery" size={16} color="secondary-17" />
        <Typography kind="secondary-17">{userTickets}</Typography>
        <Tooltip
          color="dark"
          typographySize="xs"
          content={t(
            'Make bets and earn lottery tickets. Each day you can receive up to {{maxDailyTickets}} tickets.',
            {
              maxDailyTickets,
            },
          )}
        >
          <IconBox icon="information" size="xs" kind="info" radial />
        </Tooltip>
      </View>
      <PanelProgress label={t('Your lottery tickets')} max={maxDailyTickets} current={userTicketsToday} />
    </>
  );
}

const stylesBase = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
