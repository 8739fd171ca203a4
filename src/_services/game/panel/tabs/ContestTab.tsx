/*
 * Turns the contests of the active games into a column of cards. `ContestTab` selects them from
 * the store, and `ContestPlayCard` draws each one from its record: a link to the contest's page,
 * the prize and timer through `ContestPrizeAndTimer`, and then the player's own standing.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useBetsCurrency } from '@/_services/contests/hooks';
import type { Contest } from '@/_services/contests/types';
import { Amount } from '@/_services/user/amount';
import { usePickByLang } from '@/core/language/usePickByLang';
import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { List, ListItemText } from '@/ui/list';
import { ProgressBar } from '@/ui/progress';
import { Typography } from '@/ui/typography';
import { getContestsByGameSlugsSelect } from '../../selectors';
import { useMultiGamesIds } from '../useMultiGamesIds';
import { ContestPrizeAndTimer } from './ContestPrizeAndTimer';
import { TabCard } from './TabCard';

/** Lists the contests of the current games. */
export function ContestTab() {
  const { activeGames } = useMultiGamesIds();
  const contests = useSelector(useMemo(() => getContestsByGameSlugsSelect(activeGames), [activeGames]));
  // Covers both an undefined result and an empty collection. The collection is spread into an
  // array below to be mapped.
  if (!contests?.size) return null;
  return (
    <View style={stylesBase.list}>
      {[...contests].map((contest) => (
        <ContestPlayCard key={contest.slug} contest={contest} />
      ))}
    </View>
  );
}

/**
 * `userStatus` may be absent. The card then has no progress bar and says that the player is not
 * qualified.
 */
function ContestPlayCard({ contest }: { contest: Contest }) {
  const { t } = useTranslation();
  const pick = usePickByLang();
  const { slug, name, userStatus, completion } = contest;
  // Called even without a `userStatus`, because a hook has to run on every render.
  const currency = useBetsCurrency(userStatus);
  // Serves the minimum, current and maximum titles of the bar, so all three appear in the same
  // currency.
  const formatAmount = (value: number) => (
    <Typography size="xs">
      <Amount value={value} currency={currency} />
    </Typography>
  );

  // The bar needs a target above 0 and a player who hasn't qualified yet. Bets of 50 towards a
  // target of 200 show it, whereas a target of 0 gives nothing to measure, and after qualifying
  // only the status line remains.
  return (
    <TabCard>
      <Typography role="link" size="xl" kind="brand-color-3-500" align="center" onPress={() => go(`/contests/${slug}`)}>
        {pick(name)}
      </Typography>
      <ContestPrizeAndTimer contest={contest} />
      {userStatus && userStatus.target_bets_sum > 0 && !userStatus.qualified && (
        <ProgressBar
          label={pick(name)}
          mode="mini"
          size="full"
          withTitles
          max={userStatus.target_bets_sum}
          current={userStatus.current_bets_sum}
          renderMinValue={formatAmount}
          renderMaxValue={formatAmount}
          renderCurrentValue={formatAmount}
        />
      )}
      <List>
        <ListItemText
          firstElement={`${t('Your status')}:`}
          firstElementSize="m"
          secondElement={userStatus?.qualified ? t('qualified') : t('not qualified')}
          secondElementSize="m"
          secondElementKind="secondary-17"
        />
        <ListItemText
          firstElement={`${completion.type === 'rounds' ? t('Rounds') : t('Finalists')}:`}
          secondElement={`${completion.current_value}/${completion.max_value}`}
          secondElementKind="secondary-17"
        />
      </List>
    </TabCard>
  );
}

const stylesBase = StyleSheet.create({ list: { gap: 8 } });
