import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/state';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { SvgWithTheme } from '@/ui/theme';

/** Only the footer's record tells which payment system an icon stands for. */
const getPaymentNames = ({ footer }: RootState) => footer.payment_icons;

interface PaymentIconsProps {
  icons?: { payment_icon: string }[];
  style?: StyleProp<ViewStyle>;
}

/** The payment systems that a payment went by. */
export function PaymentIcons({ icons, style }: PaymentIconsProps) {
  const url = useSelector(getInitDataMediaUrlSelector);
  const names = useSelector(getPaymentNames);
  return (
    <View style={[stylesBase.icons, style]}>
      {icons?.map(({ payment_icon: name }) => (
        <View key={name} role="img" aria-label={names?.find((icon) => icon.payment_icon === name)?.operator}>
          {/* Those of the brand are as dark as the page. */}
          <SvgWithTheme url={url} name={name} colors={['primary-1-400', 'primary-1-300']} style={stylesBase.icon} />
        </View>
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap' },
  icon: { width: 100, height: 32 },
});
