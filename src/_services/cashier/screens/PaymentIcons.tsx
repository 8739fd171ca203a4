import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/state';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { SvgWithTheme } from '@/ui/theme';

/** The footer's icons. They also contain the names of the payment systems (`operator`). */
const getFooterIcons = ({ footer }: RootState) => footer.payment_icons;

interface PaymentIconsProps {
  icons?: { payment_icon: string }[];
  style?: StyleProp<ViewStyle>;
}

/** Icons of the payment systems that were used for a payment. */
export function PaymentIcons({ icons, style }: PaymentIconsProps) {
  const url = useSelector(getInitDataMediaUrlSelector);
  const footerIcons = useSelector(getFooterIcons);
  return (
    <View style={[stylesBase.icons, style]}>
      {icons?.map(({ payment_icon: name }) => (
        <View
          key={name}
          accessible
          role="img"
          aria-label={footerIcons?.find((icon) => icon.payment_icon === name)?.operator}
        >
          {/* The icons' own colours are too dark on this background. */}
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
