import { usePrizeText } from '@/_services/promotions/cards/PrizeView';
import { Typography } from '@/ui/typography';

/** The prize in a page's banner, as large as all of it fits: the cards may have cut it. */
export function BannerPrize({ prize }: { prize: unknown }) {
  const text = usePrizeText(prize);
  const isShort = text.length < 17;
  return (
    <Typography
      size={text.length < 12 ? '2xl' : isShort ? 'xl' : text.length < 33 ? 'lg' : 'sm'}
      strong
      align="center"
      kind="secondary-13"
      numberOfLines={isShort ? 1 : undefined}
    >
      {text}
    </Typography>
  );
}
