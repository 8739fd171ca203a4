/*
 * Shows a game's ratings as bars, with the overall rating below them in percent and as five stars.
 * The percentage is first reduced to a whole number of half stars from 0 to 10, and each star then
 * works out from that number whether it is full, half or empty.
 */
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/ui/progress';
import { Path, Svg } from '@/ui/svg';
import { type Theme, useColorTheme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useSeoMessages } from '../messages';

interface ImpressionProps {
  /** Ratings in percent by name. `summary` is the overall rating. */
  impression: Record<string, number>;
}

/**
 * `summary` is taken out of the ratings, so it gets no bar of its own, and counts as 0 if it is
 * missing. With a summary of 75, the stars get floor(75 / 10) = 7, which is three and a half
 * stars.
 */
export function Impression({ impression: { summary = 0, ...ratings } }: ImpressionProps) {
  const texts = useSeoMessages();
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={stylesBase.section}>
      <Typography role="heading" strong size="xl" align="center">
        {texts.overallImpression}
      </Typography>
      <View style={[stylesBase.frame, themed.frame]}>
        {Object.entries(ratings).map(([name, value]) => (
          <View key={name}>
            <View style={stylesBase.line}>
              <Typography transforms="capitalize">{name}</Typography>
              <Typography>{value}%</Typography>
            </View>
            <ProgressBar label={name} mode="mini" size="full" current={value} max={100} />
          </View>
        ))}
        <View style={stylesBase.line}>
          <Typography strong>
            {texts.summary} {summary}%
          </Typography>
          <Stars rating={Math.floor(summary / 10)} />
        </View>
      </View>
    </View>
  );
}

type StarStatus = 'full' | 'half' | 'empty';

/** Returns how far the star is filled, for a rating from 0 to 10 and five stars. */
function getStarStatus(star: number, rating: number): StarStatus {
  // Star n stands for the half stars 2n - 1 and 2n. With a rating of 7, star 3 is full (7 >= 6),
  // star 4 is half (7 = 8 - 1) and star 5 is empty. The rating must be a whole number: 7.5 would
  // leave star 4 empty.
  if (rating >= 2 * star) return 'full';
  return rating === 2 * star - 1 ? 'half' : 'empty';
}

/**
 * Screen readers get the row as one image with a label such as "3.5 / 5" for a rating of 7.
 */
const Stars = ({ rating }: { rating: number }) => (
  <View accessible role="img" aria-label={`${rating / 2} / 5`} style={stylesBase.stars}>
    {[1, 2, 3, 4, 5].map((star) => (
      <Star key={star} status={getStarStatus(star, rating)} />
    ))}
  </View>
);

const STAR = 'M8 .8l2.2 4.7 5.1.6-3.8 3.5 1 5.1L8 12.2l-4.5 2.5 1-5.1L.7 6.1l5.1-.6Z';
/**
 * Goes from the top tip straight down to the notch at the bottom (0.8 + 11.4 = 12.2) and then
 * along the same left points as `STAR`, so the two outlines coincide. A change to one path needs
 * the same change in the other.
 */
const LEFT_HALF = 'M8 .8v11.4l-4.5 2.5 1-5.1L.7 6.1l5.1-.6Z';

function Star({ status }: { status: StarStatus }) {
  const bright = useColorTheme('brand-color-1-500');
  const dim = useColorTheme('primary-1-200');
  // A half star is a whole dim star with the bright half over it. SVG paints later paths on top,
  // so the order matters.
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16">
      <Path d={STAR} fill={status === 'full' ? bright : dim} />
      {status === 'half' && <Path d={LEFT_HALF} fill={bright} />}
    </Svg>
  );
}

const stylesBase = StyleSheet.create({
  section: { width: '100%', alignItems: 'center', gap: 12 },
  frame: { width: '100%', maxWidth: 384, gap: 12, padding: 16, borderWidth: 1, borderRadius: 6 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  stars: { flexDirection: 'row', gap: 4 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  frame: { borderColor: colors['primary-1-200'] },
});
