/*
 * Shows one tournament in the panel, from its linked name down to the leaderboard. The tournament
 * itself comes from the parent, while the player's row, the leaderboard and the booster are looked
 * up in the store by its slug, so each of these can be missing without the card failing. Score
 * formulas with levels get a progress bar each; the others are skipped.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { removeTournamentBooster } from '@/_services/tournaments/actions';
import {
  getBoosterByGameAndTournament,
  getLeadBoardByTournamentSlug,
  getYouInLeadBoardByTournamentSlug,
} from '@/_services/tournaments/selectors';
import type { Tournament } from '@/_services/tournaments/types';
import { useAmount } from '@/_services/user/amount';
import { useLang } from '@/core/language/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { Countdown } from '@/ui/countdown';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';
import { useMultiGamesIds } from '..';
import { BigStreak, ETournamentFormulas } from './BigStreak';
import { LeaderBoardTable } from './LeaderBoardTable';
import { TournamentPrizeAndTimer } from './TournamentPrizeAndTimer';

interface IframeTournamentCardProps {
  tournament: Tournament;
  /**
   * Passed on to the leaderboard, which starts expanded at index 0 and collapsed at later ones.
   */
  index: number;
}

export function IframeTournamentCard({ tournament, index }: IframeTournamentCardProps) {
  const { t } = useTranslation();
  const lang = useLang() ?? '';
  const { getAmount } = useAmount();
  const { activeGames } = useMultiGamesIds();
  // Without a `formulas` list, the single `formula` is used. It may be undefined, which
  // `hasLevels` filters out below.
  const { slug, name, formulas = [tournament.formula] } = tournament;
  // The server has already formatted the prize.
  const ownPrize = useSelector(getYouInLeadBoardByTournamentSlug(slug))?.prize || getAmount({ value: 0 });
  const leaderBoard = useSelector(getLeadBoardByTournamentSlug(slug));

  return (
    <View style={stylesBase.card}>
      <Typography
        role="link"
        size="xl"
        kind="brand-color-3-500"
        align="center"
        onPress={() => go(`/tournaments/${slug}`)}
      >
        {name[lang]}
      </Typography>
      <TournamentPrizeAndTimer tournament={tournament} />
      <Typography align="center">
        {`${t('Your current prize')}: `}
        <Typography strong>{ownPrize}</Typography>
      </Typography>
      <Booster games={activeGames} slug={slug} />
      {formulas.map(
        (formula) => hasLevels(formula) && <BigStreak key={formula} tournament={tournament} formula={formula} />,
      )}
      {leaderBoard && <LeaderBoardTable leaderBoard={leaderBoard} index={index} />}
    </View>
  );
}

/**
 * Type guard for `BigStreak`, which can only draw the enum's formulas. 'win streak' passes; an
 * unknown formula or undefined gives false, which React renders as nothing.
 */
const hasLevels = (formula?: string): formula is ETournamentFormulas =>
  Object.values<string | undefined>(ETournamentFormulas).includes(formula);

/**
 * Shows the multiplier of the booster for these games and this tournament, or nothing if it is
 * missing or 0. The countdown needs a positive `counter`, and its end dispatches the removal of
 * the booster. With a counter of 0 the multiplier is shown without a timer, and no removal is
 * dispatched from here.
 */
function Booster({ games, slug }: { games: string[]; slug: string }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const booster = useSelector(getBoosterByGameAndTournament(games, slug));
  if (!booster?.multiplier) return null;
  return (
    <View style={stylesBase.booster}>
      <Icon name="lightning" size={24} color="brand-color-2-500" />
      <Typography>
        {`${t('Booster activated')}: `}
        <Typography strong>{`x${booster.multiplier}`}</Typography>
      </Typography>
      {booster.counter > 0 && (
        <Countdown
          isRow
          totalTime={booster.counter}
          daysLabel={t('d')}
          onComplete={() => dispatch(removeTournamentBooster())}
        />
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  card: { width: '100%', alignItems: 'center', gap: 12 },
  booster: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
