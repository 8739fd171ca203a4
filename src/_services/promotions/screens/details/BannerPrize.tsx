import { Typography } from '@/ui/typography';
import { usePrizeText } from '../../cards/PrizeView';

/** Texts shorter than this stay on one line. */
const MAX_LINE_LENGTH = 17;

/** Font size for the prize's length. Here the whole text has to fit, while a card may truncate it. */
function sizeFor({ length }: string) {
  if (length < 12) return '2xl';
  if (length < MAX_LINE_LENGTH) return 'xl';
  return length < 33 ? 'lg' : 'sm';
}

/** Prize in the banner of a competition's page. */
export function BannerPrize({ prize }: { prize: unknown }) {
  const text = usePrizeText(prize);
  return (
    <Typography
      size={sizeFor(text)}
      strong
      align="center"
      kind="secondary-13"
      numberOfLines={text.length < MAX_LINE_LENGTH ? 1 : undefined}
    >
      {text}
    </Typography>
  );
}
