import { PrizeView } from '@/_services/promotions/cards/PrizeView';
import { Typography } from '@/ui/typography';

/** The prize in a page's banner: an amount is short enough to be drawn large. */
export function BannerPrize({ prize, isAmount }: { prize: unknown; isAmount: boolean }) {
  return (
    <Typography
      size={isAmount ? '2xl' : 'lg'}
      strong
      align="center"
      kind="secondary-13"
      numberOfLines={isAmount ? 1 : 2}
    >
      <PrizeView prize={prize} />
    </Typography>
  );
}
