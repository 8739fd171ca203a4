import { StyleSheet, type ViewProps } from 'react-native';
import { isLiveTable } from '@/_services/games/cards/GameCard';
import {
  GiftPromo,
  GiftPromoAction,
  GiftPromoDescription,
  GiftPromoMedia,
  GiftPromoMediaPicture,
  GiftPromoTitle,
} from '@/_services/gifts/cards';
import { useTranslatedProps } from '@/_services/gifts/hooks';
import { useAmount } from '@/_services/user/amount';
import { allowBreakBeforeCurrency } from '@/core/language/AmountManager';
import { Button, ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { IconBox } from '@/ui/icon-box';
import { ListItemText } from '@/ui/list';
import { Typography } from '@/ui/typography';
import { useOpenProduct } from '../hooks';
import type { ShopProduct } from '../types';

export function ShopCard({ product, ...rest }: ViewProps & { product: ShopProduct }) {
  const { price, currency, short_description } = product;
  const [game] = product.games;
  const title = short_description.title.value;
  const lines = useTranslatedProps(short_description.props);
  const { getAmount } = useAmount();
  const open = useOpenProduct(product);
  return (
    <GiftPromo
      {...rest}
      info={
        <ButtonBox accessibilityLabel={title} onPress={open}>
          <IconBox icon="information" kind="info" size="xs" radial />
        </ButtonBox>
      }
    >
      {game ? (
        <GiftPromoMediaPicture
          src={{ uri: game.thumbs_vertical_url.original }}
          name={game.name}
          style={[stylesBase.picture, isLiveTable(game) && stylesBase.live]}
        />
      ) : (
        <GiftPromoMedia height={90}>
          <Icon name="gift" size={40} color="secondary-17" />
        </GiftPromoMedia>
      )}
      <GiftPromoTitle style={stylesBase.title}>
        <Typography strong align="center">
          {title}
        </Typography>
      </GiftPromoTitle>
      <GiftPromoDescription>
        {lines.map(({ key, label, value }) => (
          <ListItemText key={key} firstElement={label} secondElement={value} style={stylesBase.line} />
        ))}
      </GiftPromoDescription>
      <GiftPromoAction>
        <Button size="s" text={allowBreakBeforeCurrency(getAmount({ value: price, currency }))} onPress={open} />
      </GiftPromoAction>
    </GiftPromo>
  );
}

const stylesBase = StyleSheet.create({
  picture: { width: 76, height: 90, top: 0 },
  // Pictures of live tables are wider.
  live: { width: 120 },
  title: { marginTop: 8 },
  line: { justifyContent: 'center' },
});
