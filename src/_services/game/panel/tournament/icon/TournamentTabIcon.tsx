/*
 * Shows the player's rank below the tournament icon and animates it when the rank or score
 * improves. An effect compares each leaderboard row from the store with the one before and raises
 * a flag for each kind of improvement. The rank flag mounts the banner, which clears it at its
 * end; the score flag starts the animation of the number.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { TournamentLeaderboardEntry } from '@/_services/tournaments/records';
import { useEffectOn } from '@/core/useEffectOn';
import { Typography } from '@/ui/typography';
import { getUserLeaderBoardByTournamentSlug, getUserTournamentByGameSlug } from '../../../selectors';
import { EIframeGamePageSearchParams, useMultiGamesIds } from '../..';
import { useRailMessages } from '../../rail/messages';
import { numberBelowStyle, TabIcon, type TabIconProps } from '../../rail/TabIcon';
import { TournamentScoreUpAnimation } from './animations';
import { RankUp } from './RankUp';
import { useAnimation } from './useAnimation';

/** Ranks from here on are too low to celebrate. */
const RANK_UP_LIMIT = 9999;

/** Shows the player's rank in the game's first tournament. */
export function TournamentTabIcon(props: TabIconProps) {
  const [game = ''] = useMultiGamesIds().activeGames;
  const slug = useSelector(useMemo(() => getUserTournamentByGameSlug(game), [game]))?.slug ?? '';
  const row = useSelector(getUserLeaderBoardByTournamentSlug(slug));
  const [isRankUp, setRankUp] = useState(false);
  const [isScoreUp, setScoreUp] = useState(false);
  /** The score when the icon appeared, or at the end of the last score animation. */
  const [rememberedScore, setRememberedScore] = useState(row?.score ?? 0);
  const { animation, animationStyle } = useAnimation(TournamentScoreUpAnimation);
  const { tournaments } = useRailMessages();
  const { container, iconPosition, measure } = useIconPosition();

  // The slug is kept with the row, so that after a change of tournament the old row isn't used for
  // comparison.
  const last = useRef<{ slug: string; row?: TournamentLeaderboardEntry }>({ slug, row });
  useEffect(() => {
    const previousRow = last.current.slug === slug ? last.current.row : undefined;
    // Has to come after reading the previous row and before the early return, so that a first row
    // becomes the baseline for the next.
    last.current = { slug, row };
    if (!previousRow || !row) return;
    // A smaller number is a better rank: 12 to 10 starts the banner, 9 to 11 doesn't.
    if (previousRow.rank > row.rank && row.rank < RANK_UP_LIMIT) setRankUp(true);
    if (Number(row.score ?? 0) > Number(previousRow.score ?? 0)) setScoreUp(true);
  }, [slug, row]);

  // Reads the row as it is when the animation ends, including updates during it. The rank stays
  // hidden while the remembered score is 0, so after a first score it appears only now.
  const endScoreAnimation = useEffectEvent(() => {
    setScoreUp(false);
    setRememberedScore(row?.score ?? 0);
  });
  useEffectOn(() => {
    if (!isScoreUp) return;
    // The reset also follows an interrupted run, while the flag and the remembered score change
    // only after a finished one.
    animation.start((finished) => {
      animation.reset();
      if (finished) endScoreAnimation();
    });
  }, isScoreUp);

  return (
    <View ref={container} style={isRankUp && stylesBase.above} onLayout={measure}>
      <TabIcon {...props} tab={EIframeGamePageSearchParams.TOURNAMENT} icon="tournament" label={tournaments}>
        {row && Number(rememberedScore) !== 0 && (
          <Animated.View style={[numberBelowStyle, isScoreUp && animationStyle]}>
            <Typography size="xs" align="center" numberOfLines={1} kind={row.prize ? 'success-500' : 'primary-1-200'}>
              {row.rank}
            </Typography>
          </Animated.View>
        )}
      </TabIcon>
      {isRankUp && <RankUp rank={row?.rank} iconPosition={iconPosition} onEnd={() => setRankUp(false)} />}
    </View>
  );
}

/**
 * Measures where the icon is in the window, for the banner's movement. `onLayout` reports changes
 * relative to the parent, so a change of orientation triggers a measurement of its own. Until the
 * first result arrives, the position is 0, 0.
 */
function useIconPosition() {
  const container = useRef<View>(null);
  const [iconPosition, setIconPosition] = useState({ left: 0, top: 0 });
  const { width, height } = useWindowDimensions();
  const measure = () => container.current?.measureInWindow((left, top) => setIconPosition({ left, top }));
  useEffectOn(measure, width > height);
  return { container, iconPosition, measure };
}

/**
 * Applied while the banner runs, to lift it over the neighboring icons.
 */
const stylesBase = StyleSheet.create({ above: { zIndex: 1 } });
