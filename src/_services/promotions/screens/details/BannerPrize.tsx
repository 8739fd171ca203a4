import { Typography } from '@/ui/typography';
import { usePrizeText } from '../../cards/PrizeView';

/** Number of characters from which a text may take several lines. */
const WRAP_LENGTH = 17;

/** Returns the font size at which the whole prize fits into the banner. */
function getFontSize({ length }: string) {
  if (length < 12) return '2xl';
  if (length < WRAP_LENGTH) return 'xl';
  return length < 33 ? 'lg' : 'sm';
}

/** Prize in the banner of a competition's page. */
export function BannerPrize({ prize }: { prize: unknown }) {
  const text = usePrizeText(prize);
  return (
    <Typography
      size={getFontSize(text)}
      strong
      align="center"
      kind="secondary-13"
      numberOfLines={text.length < WRAP_LENGTH ? 1 : undefined}
    >
      {text}
    </Typography>
  );
}
