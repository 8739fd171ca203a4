import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PromoCard } from '@/_services/promotions/cards/PromoCard';
import { PromoCardCountdown } from '@/_services/promotions/cards/PromoCardCountdown';
import { PromoCardMinBet } from '@/_services/promotions/cards/PromoCardMinBet';
import { PromoCardStat } from '@/_services/promotions/cards/PromoCardStat';
import { useAmount } from '@/_services/user/amount';
import { allowBreakBeforeCurrency } from '@/core/language/AmountManager';
import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { ButtonBox } from '@/ui/button';
import { CardFooter, CardMediaOverlay, CardMediaPrize } from '@/ui/card';
import { Chip } from '@/ui/chip';
import { Icon, isIconName } from '@/ui/icon';
import { IconBox } from '@/ui/icon-box';
import { List } from '@/ui/list';
import { Typography } from '@/ui/typography';
import { ETournamentsModalNames, useTournamentsModal } from '../modals';
import type { TournamentUserStatus } from '../records';
import type { Tournament } from '../types';
import { PrizeFund } from './PrizeFund';

interface TournamentCardProps {
  promo: Tournament;
  style?: StyleProp<ViewStyle>;
}

export function TournamentCard({ promo, style }: TournamentCardProps) {
  const { t } = useTranslation();
  const { currentState, formulas = [promo.formula], prizeFundType, nextStateCounter, finishDate, userStatus } = promo;

  return (
    <PromoCard
      promo={promo}
      icon="tournament"
      picture={promo.widgetImage}
      openPage={() => go(`/tournaments/${promo.slug}`)}
      style={style}
      footer={userStatus ? <PlayerPosition promo={promo} {...userStatus} /> : <TopPrizes prizes={promo.topPrizes} />}
    >
      <CardMediaOverlay
        left={<PromoCardMinBet value={promo.minBet} />}
        right={
          <View style={stylesBase.formulas}>
            {formulas.map((formula) => formula && <Chip key={formula} kind="primary" text={t(formula)} />)}
          </View>
        }
      />
      <CardMediaPrize
        title={prizeFundType === 'fixed' ? t('Prize fund') : t('Progressive prize fund')}
        subtitle={<PrizeFund tournament={promo} typographyStyles={stylesFund} />}
        count={<PromoCardCountdown status={currentState} counter={nextStateCounter} finishDate={finishDate} />}
      />
    </PromoCard>
  );
}

function PlayerPosition({ promo, score, rank, prize }: { promo: Tournament } & TournamentUserStatus) {
  const { t } = useTranslation();
  const { getAmount } = useAmount();
  const showTable = useTournamentsModal(ETournamentsModalNames.tournamentTable);
  const position = `${rank ?? '-'} (${allowBreakBeforeCurrency(getAmount({ value: prize }))})`;
  return (
    <CardFooter center>
      <PromoCardStat title={t('Your score')}>{score}</PromoCardStat>
      <ButtonBox
        accessibilityLabel={t('Leaderboard')}
        onPress={() => showTable({ slug: promo.slug, leaderboardTypes: promo.leaderboard_types })}
      >
        <IconBox icon="achievements-simple" size="s" kind="info" radial />
      </ButtonBox>
      <PromoCardStat title={t('Your position')}>{position}</PromoCardStat>
    </CardFooter>
  );
}

function TopPrizes({ prizes }: { prizes: number[] }) {
  const { getAmount } = useAmount();
  return (
    <CardFooter style={stylesBase.prizes}>
      {prizes.map((prize, index) => {
        // Only the first nine places have a medal.
        const icon = `place-${index + 1}`;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: prizes never move
          <List key={index} align="center" style={stylesBase.topPrize}>
            {isIconName(icon) && <Icon name={icon} size={24} />}
            <Typography size="xs" align="center">
              {getAmount({ value: prize })}
            </Typography>
          </List>
        );
      })}
    </CardFooter>
  );
}

const stylesFund = { size: '2xl', kind: 'primary-1-600', promo: 'banner' } as const;

const stylesBase = StyleSheet.create({
  // In a row, since a column would overlap the prize fund.
  formulas: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 4 },
  // Cards of a fixed height show only the first line of prizes.
  prizes: {
    flexShrink: 1,
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    justifyContent: 'space-around',
    gap: 10,
    paddingVertical: 8,
    overflow: 'hidden',
  },
  topPrize: { flexShrink: 0 },
});
