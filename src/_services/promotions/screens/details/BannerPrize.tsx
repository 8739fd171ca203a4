import { MAX_TEXT_SCALE, Typography, useTextScale } from '@/ui/typography';
import { usePrizeText } from '../../cards/PrizeView';

/** Number of characters from which a text may take several lines. */
const WRAP_LENGTH = 17;

function getFontSize(length: number) {
  if (length < 12) return '2xl';
  if (length < WRAP_LENGTH) return 'xl';
  return length < 33 ? 'lg' : 'sm';
}

export function BannerPrize({ prize }: { prize: unknown }) {
  const text = usePrizeText(prize);
  // With a larger text size on the phone, fewer characters fit.
  const length = text.length * Math.min(useTextScale(), MAX_TEXT_SCALE);
  return (
    <Typography
      size={getFontSize(length)}
      strong
      align="center"
      kind="secondary-13"
      numberOfLines={length < WRAP_LENGTH ? 1 : undefined}
    >
      {text}
    </Typography>
  );
}
