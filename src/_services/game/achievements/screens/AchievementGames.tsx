import { useMemo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { playGame } from '@/_services/games/play';
import { usePickByLang } from '@/core/language/usePickByLang';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { HorizontalScroll } from '@/ui/scroll/HorizontalScroll';
import { LongList } from '@/ui/scroll/LongList';
import { Typography, Untranslated } from '@/ui/typography';
import { getAchievementsByGamesSlugSelect, getGameNames } from '../selectors';
import type { AchievementItem, AchievementsState } from '../types';
import { AchievementElement } from './AchievementElement';

/** Whether to highlight what was collected in the current month ('monthly'), or in any month ('general'). */
export type AchievementPeriod = 'monthly' | 'general';

interface AchievementsScrollProps {
  type: AchievementPeriod;
  game: AchievementsState['gameNames'][number];
}

export function AchievementGames({ type }: Pick<AchievementsScrollProps, 'type'>) {
  const games = useSelector(getGameNames);
  return (
    <View style={stylesBase.list}>
      <LongList name="games">
        {games.map((game) => (
          <View key={game.slug} style={stylesBase.game}>
            <Typography kind="primary-1-400" style={stylesBase.name}>
              <Untranslated>{unescapeHtml(game.name)}</Untranslated>
            </Typography>
            <AchievementsScroll type={type} game={game} />
          </View>
        ))}
      </LongList>
    </View>
  );
}

function AchievementsScroll({ type, game: { slug, operator } }: AchievementsScrollProps) {
  const dispatch = useDispatch();
  const pick = usePickByLang();
  const achievementsBySlug = useSelector(useMemo(() => getAchievementsByGamesSlugSelect([slug]), [slug]));
  const achievements = achievementsBySlug[slug]?.current ?? [];
  return (
    <HorizontalScroll>
      {achievements.map((achievement) => (
        <Pressable
          key={achievement.id}
          accessibilityRole="button"
          accessibilityLabel={pick(achievement.description)}
          style={({ pressed }) => [stylesBase.slot, pressed && stylesBase.pressed]}
          // Achievements don't say whether their game allows iframes, so the app assumes that it does.
          onPress={() => dispatch(playGame({ gid: slug, operator, is_iframe_allowed: true }))}
        >
          <AchievementElement
            image={achievement.image.original}
            {...(type === 'monthly'
              ? getMonthlyProps(achievement, pick(achievement.description))
              : { isActiveImg: achievement.isAchieved })}
          />
        </Pressable>
      ))}
    </HorizontalScroll>
  );
}

const getMonthlyProps = (
  { isLastAchieved, isProgress, isAchieved, currentValue, value }: AchievementItem,
  label: string,
) => ({
  isActiveImg: isLastAchieved,
  progress: isProgress && !isAchieved && currentValue ? { label, current: currentValue, max: value } : undefined,
});

const stylesBase = StyleSheet.create({
  list: { marginTop: 32 },
  game: { marginBottom: 24, gap: 12 },
  name: { marginHorizontal: 8 },
  slot: { width: 100, height: 128, marginHorizontal: 16 },
  pressed: { opacity: 0.6 },
});
