/*
 * Formats a minimum bet as money and puts it beside a coin icon, on the background that
 * `PromoCardNote` provides.
 */
import { useSelector } from 'react-redux';
import { Amount } from '@/_services/user/amount';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { CardBadge } from '@/ui/card';
import { IconBox } from '@/ui/icon-box';
import { Typography } from '@/ui/typography';
import { PromoCardNote } from './PromoCardNote';

/** Minimum bet that counts towards a promotion. */
export function PromoCardMinBet({ value }: { value: number }) {
  // Read from the store, so the label is rendered again in the new currency when the selected
  // value changes.
  const gameCurrency = useSelector(getUserGameCurrencySelector);
  return (
    <PromoCardNote>
      <CardBadge left={<IconBox icon="coin" kind="info" sizeIcon={16} sizeWrap={16} radial />}>
        <Typography size="sm" strong>
          <Amount value={value} currency={gameCurrency} />
        </Typography>
      </CardBadge>
    </PromoCardNote>
  );
}
