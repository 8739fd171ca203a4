/*
 * Assembles the content of the product tabs from shared parts. The casino card, made of the
 * deposit tiers and the contribution link, is the base; the cards for live dealers and sport
 * contain it and add their own rules below. The gift and its active bonus are passed down
 * unchanged to `describeTiers`, which turns them into rows.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { Typography } from '@/ui/typography';
import type { ActiveBonus } from '../../active-bonuses/records';
import type { Gift } from '../../types';
import { useWording } from '../../wording';
import { ContributionLink } from '../ContributionLink';
import { CollapsibleRows } from './CollapsibleRows';
import { SportWagering } from './SportWagering';
import { describeTiers } from './terms';

/**
 * The same props for each card, so that the modal can render whichever one the tab selects.
 */
interface TermsProps {
  gift: Gift;
  /** The active bonus, if the gift has been activated. */
  bonus?: ActiveBonus;
}

/** The deposit tiers with their bonuses. */
export function Deps({ gift, bonus }: TermsProps) {
  // `useWording` is a hook and has to run on every render, so this call must not move behind a
  // condition.
  return <CollapsibleRows blocks={describeTiers(gift, bonus, useWording())} />;
}

export function CardCasino(props: TermsProps) {
  return (
    <View style={stylesBase.card}>
      <Deps {...props} />
      <ContributionLink gift={props.gift} />
    </View>
  );
}

/** Percentage of a roulette bet that counts towards the wagering, by how much of the table the bet covers. */
const coverage = [
  '0%-5% = 100%',
  '5%-10% = 95%',
  '10%-15% = 75%',
  '15%-20% = 50%',
  '20%-40% = 20%',
  '40%-50% = 10%',
  '>50% = 5%',
];

/**
 * The shares are fixed texts and not taken from the gift. Each line is also its own React key, so
 * no two may be equal.
 */
export function CardLiveDealers(props: TermsProps) {
  const { t } = useTranslation();
  return (
    <View style={stylesBase.card}>
      <CardCasino {...props} />
      <View>
        <Typography size="sm" kind="primary-1-400">
          {t('Roulette games Supplied by Evolution bet coverage:')}
        </Typography>
        {coverage.map((share) => (
          <Typography key={share} size="sm" kind="primary-1-400">
            {`${t('Bet coverage')}: ${share}`}
          </Typography>
        ))}
      </View>
    </View>
  );
}

/**
 * `SportWagering` may render nothing, in which case this card looks like the casino one.
 */
export function CardSport(props: TermsProps) {
  return (
    <View style={stylesBase.card}>
      <CardCasino {...props} />
      <SportWagering gift={props.gift} />
    </View>
  );
}

const stylesBase = StyleSheet.create({ card: { width: '100%', gap: 16 } });
