import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { BannerSlider } from '@/_services/banner-slider/screens/BannerSlider';
import { go } from '@/core/routing/history';
import { GradientBlock } from '@/ui/gradient';
import { type GradientToken, type Theme, useStylesTheme, useTheme } from '@/ui/theme';
import { LimitTextScale, Typography, textShadow } from '@/ui/typography';
import { useSuperMain } from '../useSuperMain';

/** Landing page for visitors: promotional carousel, and tiles for the bonuses and each enabled section. */
export function SuperMainPage() {
  const { tiles, isLogged, enabledServices } = useSuperMain();
  const { dataUri_superMain: pictures } = useTheme();

  if (isLogged) return null;
  return (
    <View>
      <BannerSlider />
      {tiles.map(
        ({ type, link, title, kind }) =>
          (type === 'bonuses' || enabledServices[type]) && (
            <Tile key={type} title={title} kind={kind} source={pictures[type]} onPress={() => go(link)} />
          ),
      )}
    </View>
  );
}

interface TileProps {
  title: string;
  source: ImageSourcePropType;
  kind?: GradientToken;
  onPress: () => void;
}

function Tile({ title, source, kind = 'gradient-1', onPress }: TileProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={stylesBase.box}>
      <GradientBlock kind={kind} style={[stylesBase.block, themed.block]}>
        <Pressable
          accessibilityRole="link"
          accessibilityLabel={title}
          onPress={onPress}
          style={({ pressed }) => [stylesBase.row, pressed && stylesBase.pressed]}
        >
          <Image source={source} resizeMode="contain" style={stylesBase.picture} />
          <LimitTextScale>
            <Typography
              kind="secondary-13"
              size="2xl"
              promo="card"
              transforms="uppercase"
              style={[textShadow, stylesBase.title]}
            >
              {title}
            </Typography>
          </LimitTextScale>
        </Pressable>
      </GradientBlock>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { height: 176, minWidth: 228 },
  block: { flex: 1, marginTop: 16, marginRight: 16, borderRadius: 6 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.8 },
  // Relative width, so that the title fits on small phones.
  picture: { position: 'absolute', right: -16, bottom: 0, width: '55%', maxWidth: 203, height: 176 },
  title: { width: 152, marginHorizontal: 16 },
});

const getStylesTheme = ({ shadows }: Theme) => ({ block: shadows['shadow-2'] });
