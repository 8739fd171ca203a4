/*
 * Shows the achievements of each active game as a grid of pictures, one card per game.
 * `AchievementTab` reads them from the store, tells its parent when there are none, and holds the
 * selected position. `Achievement` draws a single picture with its progress bar and description.
 * The selection goes down to it as `isAnimate`, and presses come back through `onPress`.
 */
import { memo, useMemo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataDefaultLangSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { LocaleManager } from '@/core/language/LocaleManager';
import { useEffectOn } from '@/core/useEffectOn';
import { ImageLazyLoader } from '@/ui/image';
import { Motion } from '@/ui/motion';
import { ProgressBar } from '@/ui/progress';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { getAchievementsByGamesSlugSelect } from '../../achievements/selectors';
import type { AchievementItem } from '../../achievements/types';
import { getGameData } from '../../selectors';
import { useMultiGamesIds } from '../useMultiGamesIds';
import { TabCard } from './TabCard';

/**
 * Positions start at 0, so this one matches no achievement.
 */
const NONE = -1;

export const AchievementTab = memo(function AchievementTab({
  onAchievementsNotExists,
}: {
  onAchievementsNotExists: () => void;
}) {
  const { activeGames } = useMultiGamesIds();
  const games = useSelector(useMemo(() => getAchievementsByGamesSlugSelect(activeGames), [activeGames]));
  const gameData = useSelector(getGameData);
  /** Index of the selected achievement. */
  const [selected, setSelected] = useState(NONE);

  // Counts the games that have an entry, not their achievements: a slug with two empty lists still
  // makes this false.
  const isEmpty = Object.keys(games).length === 0;
  useEffectOn(() => isEmpty && onAchievementsNotExists(), isEmpty);

  return activeGames.map((slug) => {
    // A game without an entry falls back to two empty lists. Positions run on from `current` into
    // `combo`, so after 3 current achievements the first combo has position 3.
    const { current = [], combo = [] } = games[slug] ?? {};
    // Missing game data leaves the name undefined, which only omits the heading.
    const name = gameData[slug]?.name;
    return (
      <TabCard key={slug}>
        {name && current.length > 0 && (
          <Typography role="heading" size="xl" align="center">
            {name}
          </Typography>
        )}
        <Pressable style={stylesBase.cards} onPress={() => setSelected(NONE)}>
          {[...current, ...combo].map((achievement, position) => (
            <Achievement
              key={achievement.id}
              achievement={achievement}
              isAnimate={position === selected}
              onPress={() => setSelected(position === selected ? NONE : position)}
            />
          ))}
        </Pressable>
      </TabCard>
    );
  });
});

interface AchievementProps {
  achievement: AchievementItem;
  /** Whether to show the description. */
  isAnimate: boolean;
  /**
   * The picture handles its own press, so the handler of the grid around it, which clears the
   * selection, runs only for presses beside the pictures.
   */
  onPress?: () => void;
}

/**
 * Holds no state about the selection. The description is mounted only while `isAnimate` is true,
 * so its entry movement belongs to each new selection.
 */
export function Achievement({ achievement, isAnimate, onPress }: AchievementProps) {
  const themed = useStylesTheme(getStylesTheme);
  const lang = useLang();
  const defaultLang = useSelector(getInitDataDefaultLangSelector);
  // Unlike other texts, this one prefers the default language to English.
  const textLang = achievement.description[lang ?? ''] ? lang : defaultLang;
  // Also names the button and the progress bar for assistive technology, so the text is available
  // there while the tip is hidden.
  const description = LocaleManager.getFieldDataByLang(undefined, achievement.description, textLang);
  // A combo with a `comboCount` of 2 keeps its full colour even if it wasn't collected this month,
  // while one with a count of 0 is dimmed like any other.
  const { image, isCombo, comboCount, isLastAchieved, isAchieved, isProgress, currentValue, value } = achievement;
  // `isLastAchieved` means collected in the current month, `isAchieved` in any month.
  const isDim = !isLastAchieved && !(isCombo && comboCount);
  // A value of 3 out of 10 gets a bar. A value of 0 gets none, and the bar disappears once the
  // achievement is reached.
  const hasProgress = isProgress && !isAchieved && currentValue > 0;

  return (
    <Pressable accessibilityRole="button" accessibilityLabel={description} style={stylesBase.card} onPress={onPress}>
      <ImageLazyLoader src={{ uri: image.original }} imgStyle={[stylesBase.picture, isDim && stylesBase.dim]} />
      {hasProgress && (
        <ProgressBar
          label={description}
          mode="mini"
          size="full"
          min={0}
          max={value}
          current={currentValue}
          style={stylesBase.progress}
        />
      )}
      {isAnimate && (
        <View style={stylesBase.tipPlace}>
          <Motion from={{ opacity: 0, translateY: 12 }} to={{ opacity: 1, translateY: 0 }} duration={200}>
            <View style={[stylesBase.tip, themed.tip]}>
              <Typography size="xs" align="center">
                {description}
              </Typography>
            </View>
          </Motion>
        </View>
      )}
    </Pressable>
  );
}

/**
 * The bar lies at 116, which is 16 below the picture and inside the card's bottom margin of 40, so
 * showing it moves nothing. The tip is 140 wide over a picture of 100, and the shift of 20 to the
 * left keeps it centred.
 */
const stylesBase = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' },
  card: { width: 100, marginHorizontal: 8, marginBottom: 40 },
  picture: { width: 100, height: 100 },
  dim: { opacity: 0.3 },
  progress: { position: 'absolute', top: 116, left: 0, right: 0 },
  tipPlace: { position: 'absolute', top: 0, left: '-20%', width: '140%', height: 100, justifyContent: 'center' },
  tip: { padding: 8, borderRadius: 4 },
});

const getStylesTheme = ({ colors }: Theme) => ({ tip: { backgroundColor: colors['secondary-18'] } });
