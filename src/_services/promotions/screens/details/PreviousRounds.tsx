/*
 * Renders a wrapping row of dated links, one for each round, in the order in which the caller
 * passes them.
 */
import { StyleSheet, View } from 'react-native';
import { IconBox } from '@/ui/icon-box';
import { LongList } from '@/ui/scroll/LongList';
import { Link } from '@/ui/typography';

interface PreviousRoundsProps {
  /** Base path of the rounds' pages. */
  path: '/tournaments' | '/lotteries';
  /**
   * `slug` is both the React key and the end of the link, so it must be unique. `date` has to
   * start with year, month and day: "2026-05-01 20:00" is cut at the space, while
   * "2026-05-01-20-00" stays whole until `slice(0, 3)` drops the hour and minutes.
   */
  rounds: { slug: string; date: string; is_winner?: boolean }[];
}

/** Links to the previous rounds of a competition. Rounds that the player won are marked. */
export function PreviousRounds({ path, rounds }: PreviousRoundsProps) {
  return (
    <View style={stylesBase.rounds}>
      <LongList>
        {rounds.map(({ slug, date, is_winner }) => (
          <View key={slug} style={stylesBase.round}>
            {!!is_winner && <IconBox icon="coin" sizeIcon={16} sizeWrap={24} kind="info" radial />}
            <Link size="lg" to={`${path}/${slug}`}>
              {formatDay(date)}
            </Link>
          </View>
        ))}
      </LongList>
    </View>
  );
}

/** Formats "2026-05-01-20-00" or "2026-05-01 20:00" as "01.05.2026". */
const formatDay = (date: string) => date.split(/[ T]/)[0]?.split('-').slice(0, 3).reverse().join('.');

const stylesBase = StyleSheet.create({
  rounds: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 24 },
  round: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
