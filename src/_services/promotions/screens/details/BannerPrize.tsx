import { useWindowDimensions } from 'react-native';
import { MAX_TEXT_SCALE, Typography, useTextScale } from '@/ui/typography';
import { usePrizeText } from '../../cards/PrizeView';

/** Number of characters from which a text may take several lines. */
const WRAP_LENGTH = 16;
/** Width of the screen for which the lengths are chosen, and how much of it the countdown and margins take. */
const SCREEN = 360;
const BESIDE_PRIZE = 204;

function getFontSize(length: number, canWrap: boolean) {
  if (length < 12) return '2xl';
  if (length < WRAP_LENGTH) return 'xl';
  return length < (canWrap ? 33 : 19) ? 'lg' : 'sm';
}

export function BannerPrize({ prize }: { prize: unknown }) {
  const text = usePrizeText(prize);
  const { width } = useWindowDimensions();
  // With a larger text size or on a narrower phone, fewer characters fit.
  const scale = Math.min(useTextScale(), MAX_TEXT_SCALE);
  const length = (text.length * scale * (SCREEN - BESIDE_PRIZE)) / (Math.min(width, SCREEN) - BESIDE_PRIZE);
  return (
    <Typography
      size={getFontSize(length, text.includes(' '))}
      strong
      align="center"
      kind="secondary-13"
      numberOfLines={length < WRAP_LENGTH ? 1 : undefined}
    >
      {text}
    </Typography>
  );
}
