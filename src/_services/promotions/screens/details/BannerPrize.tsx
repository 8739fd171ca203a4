import { Typography } from '@/ui/typography';
import { usePrizeText } from '../../cards/PrizeView';

/** Number of characters below which a text stays on one line. */
const MAX_LINE_LENGTH = 17;

/** Returns the font size at which the whole prize fits into the banner. */
function getFontSize({ length }: string) {
  if (length < 12) return '2xl';
  if (length < MAX_LINE_LENGTH) return 'xl';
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
      numberOfLines={text.length < MAX_LINE_LENGTH ? 1 : undefined}
    >
      {text}
    </Typography>
  );
}
