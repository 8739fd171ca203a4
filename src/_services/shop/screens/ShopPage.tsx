import { StyleSheet, View } from 'react-native';
import { Preloader } from '@/ui/feedback';
import { Typography } from '@/ui/typography';
import { useShop } from '../hooks';
import { useShopMessages } from '../messages';
import { EmptyShop } from './EmptyShop';
import { ShopCard } from './ShopCard';

export function ShopPage() {
  const { isLoaded, shopList } = useShop();
  const { bestSellers } = useShopMessages();
  if (!isLoaded) return <Preloader />;
  if (!shopList.length) return <EmptyShop />;
  return (
    <View style={stylesBase.page}>
      <Typography role="heading" size="xl" align="center">
        {bestSellers}
      </Typography>
      <View style={stylesBase.products}>
        {shopList.map((product) => (
          <ShopCard key={product._id} product={product} />
        ))}
      </View>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  page: { gap: 16, paddingVertical: 16 },
  products: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
