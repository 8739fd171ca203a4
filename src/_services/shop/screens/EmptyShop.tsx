import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/ui/svg';
import { useColorTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useShopMessages } from '../messages';

export function EmptyShop() {
  const { thereIsNothing } = useShopMessages();
  return (
    <View style={stylesBase.page}>
      <EmptyShopIcon />
      <Typography size="xl" align="center">
        {thereIsNothing}
      </Typography>
    </View>
  );
}

/** SVG path of an empty market stall with a price tag. */
const STALL =
  'M43 6h200a4 4 0 0 1 4 4v8H39v-8a4 4 0 0 1 4-4ZM43 22h40v26a20 16 0 0 1-40 0ZM123 22h40v26a20 16 0 0 1-40 0ZM203 22h40v26a20 16 0 0 1-40 0ZM83 22h40v26a20 16 0 0 1-40 0ZM86 25v23a17 13 0 0 0 34 0V25ZM163 22h40v26a20 16 0 0 1-40 0ZM166 25v23a17 13 0 0 0 34 0V25ZM54 70h5v34h168V70h5v94h-5v-21H59v21h-5ZM59 109v29h168v-29ZM130 109l4 7h22v14h-26v-14l2-1l-4-6ZM135 121a2 2 0 1 0 4 0a2 2 0 1 0-4 0ZM16 164h254a3 3 0 0 1 0 6H16a3 3 0 0 1 0-6Z';

function EmptyShopIcon() {
  const fill = useColorTheme('brand-color-3-500');
  return (
    <Svg width={286} height={200} viewBox="0 0 286 172" aria-hidden>
      <Path d={STALL} fill={fill} fillRule="evenodd" />
    </Svg>
  );
}

const stylesBase = StyleSheet.create({ page: { alignItems: 'center', gap: 16, padding: 16 } });
