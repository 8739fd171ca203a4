import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n/useTranslation';
import { Typography } from '@/ui/typography';
import type { ActiveBonus } from '../../active-bonuses/records';
import type { Gift } from '../../types';
import { useWording } from '../../wording';
import { ContributionLink } from '../ContributionLink';
import { FoldingRows } from './FoldingRows';
import { SportWagering } from './SportWagering';
import { describeTiers } from './terms';

interface TermsProps {
  gift: Gift;
  /** What the gift has become. */
  bonus?: ActiveBonus;
}

/** The deposits that bring a bonus, and what each one brings. */
export function Deps({ gift, bonus }: TermsProps) {
  return <FoldingRows blocks={describeTiers(gift, bonus, useWording())} />;
}

export function CardCasino(props: TermsProps) {
  return (
    <View style={stylesBase.card}>
      <Deps {...props} />
      <ContributionLink gift={props.gift} />
    </View>
  );
}

/** How much of a roulette bet counts, by the share of the table that it covers. */
const coverage = ['0%-5% = 100%', '5%-10% = 95%', '10%-15% = 75%', '15%-20% = 50%', '20%-40% = 20%', '40%-50% = 10%'];

export function CardLiveDealers(props: TermsProps) {
  const { t } = useTranslation();
  return (
    <View style={stylesBase.card}>
      <CardCasino {...props} />
      <View>
        <Typography size="sm" kind="primary-1-400">
          {t('Roulette games Supplied by Evolution bet coverage:')}
        </Typography>
        {[...coverage, '>50% = 5%'].map((share) => (
          <Typography key={share} size="sm" kind="primary-1-400">
            {`${t('Bet coverage')}: ${share}`}
          </Typography>
        ))}
      </View>
    </View>
  );
}

export function CardSport(props: TermsProps) {
  return (
    <View style={stylesBase.card}>
      <CardCasino {...props} />
      <SportWagering gift={props.gift} />
    </View>
  );
}

const stylesBase = StyleSheet.create({ card: { width: '100%', gap: 16 } });
