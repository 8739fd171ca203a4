import { StyleSheet, View } from 'react-native';
import { AsyncContent } from '@/ui/feedback';
import { LongList } from '@/ui/scroll/LongList';
import { Typography } from '@/ui/typography';
import { useShop } from '../hooks';
import { useShopMessages } from '../messages';
import { EmptyShop } from './EmptyShop';
import { ShopCard } from './ShopCard';

export function ShopPage() {
  const { isLoaded, shopList, ...request } = useShop();
  const { bestSellers } = useShopMessages();
  // Until loading succeeds, products of an earlier visit count as blank, since their currency may be outdated.
  return (
    <AsyncContent {...request} isBlank={!isLoaded || !shopList.length} empty={<EmptyShop />}>
      <View style={stylesBase.page}>
        <Typography role="heading" size="xl" align="center">
          {bestSellers}
        </Typography>
        <View style={stylesBase.products}>
          <LongList name="products">
            {shopList.map((product) => (
              <ShopCard key={product._id} product={product} style={stylesBase.product} />
            ))}
          </LongList>
        </View>
      </View>
    </AsyncContent>
  );
}

const stylesBase = StyleSheet.create({
  page: { gap: 16, paddingVertical: 16 },
  products: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  product: { flexGrow: 1 },
});
