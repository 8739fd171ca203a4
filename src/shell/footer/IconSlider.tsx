import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { go } from '@/core/routing/history';
import { noSwipeBack } from '@/ui/scroll/noSwipeBack';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { FOOTER_ICON_AMOUNT, FOOTER_ICON_PADDING, LAYOUT_PADDINGS } from './constants';
import { FooterIcon } from './FooterIcon';
import { useSliderItems } from './hooks';
import { getPaymentIconsSelector, getProviderIconsSelector } from './selectors';

const liveProviders = ['Evolution Gaming'];

export function FooterPaymentsSlider() {
  const payments = useSelector(getPaymentIconsSelector) ?? [];
  return <IconSlider items={payments.map(({ operator, payment_icon }) => ({ operator, icon: payment_icon }))} />;
}

export function FooterOperatorsSlider() {
  const providers = useSelector(getProviderIconsSelector) ?? [];
  const getPath = (operator: string) => {
    const catalogue = liveProviders.includes(operator) ? '/live-casino/all' : '/casino/slots';
    return `${catalogue}/providers-is-${operator}/`;
  };
  return (
    <IconSlider
      items={providers.map(({ operator, footer_icon }) => ({ operator, icon: footer_icon }))}
      getPath={getPath}
    />
  );
}

interface SliderItem {
  operator: string;
  icon?: string;
}

interface IconSliderProps {
  items: SliderItem[];
  getPath?: (operator: string) => string;
}

function IconSlider({ items, getPath }: IconSliderProps) {
  const themed = useStylesTheme(getStylesTheme);
  const { firstRow, secondRow } = useSliderItems(items).sliderItems;
  if (firstRow.length === 0) return null;

  return (
    <View style={[stylesBase.slider, themed.slider]}>
      <ScrollView
        // Without links inside, the scroll view itself has to be focusable for keyboard scrolling.
        tabIndex={getPath ? undefined : 0}
        horizontal
        pagingEnabled
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={noSwipeBack}
        contentContainerStyle={stylesBase.rows}
      >
        {[firstRow, secondRow].map((row, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: there are always the same two rows
          <View key={index} style={stylesBase.row}>
            {row.map(
              ({ operator, icon }) =>
                icon && (
                  <FooterIcon
                    key={operator}
                    icon={icon}
                    label={operator}
                    onPress={getPath && (() => go(getPath(operator)))}
                    iconStyle={stylesBase.icon}
                    style={stylesBase.slide}
                  />
                ),
            )}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const SPARE_WIDTH = 3;
/** `FOOTER_ICON_AMOUNT` icons roughly fill the width of the initial window. */
const FOOTER_ICON_WIDTH = Math.ceil(
  (Dimensions.get('window').width - 2 * FOOTER_ICON_PADDING - FOOTER_ICON_AMOUNT * LAYOUT_PADDINGS) /
    FOOTER_ICON_AMOUNT -
    SPARE_WIDTH,
);

const stylesBase = StyleSheet.create({
  slider: { minHeight: 148, borderTopWidth: 1 },
  rows: { flexDirection: 'column', marginVertical: 24 },
  row: { flexDirection: 'row' },
  slide: { padding: FOOTER_ICON_PADDING, alignItems: 'center', justifyContent: 'center' },
  icon: { width: FOOTER_ICON_WIDTH, height: 30 },
});

const getStylesTheme = ({ colors }: Theme) => ({ slider: { borderTopColor: colors['primary-1-200'] } });
