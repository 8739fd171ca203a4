import { usePrizeText } from '@/_services/promotions/cards/PrizeView';
import { Typography } from '@/ui/typography';

/** The prize in a page's banner, as large as all of it fits. */
export function BannerPrize({ prize }: { prize: unknown }) {
  const text = usePrizeText(prize);
  return (
    <Typography
      size={text.length < 12 ? '2xl' : text.length < 17 ? 'xl' : 'lg'}
      strong
      align="center"
      kind="secondary-13"
      numberOfLines={text.length < 17 ? 1 : 2}
    >
      {text}
    </Typography>
  );
}
