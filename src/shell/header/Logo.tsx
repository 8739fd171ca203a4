import { Image, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataMediaUrlSelector, gitInitDataMainLogoSelector } from '@/core/init-data/selectors';
import { ImageLazyLoader } from '@/ui/image';
import { useTheme } from '@/ui/theme';

const SHORT_SIZE = 32;

/** The logo from init data, or else the theme's. The short version is always the theme's. */
export function Logo({ short = false }: { short?: boolean }) {
  const mainLogo = useSelector(gitInitDataMainLogoSelector);
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);

  if (!mainLogo || short) return <ThemeLogo short={short} />;
  return (
    <ImageLazyLoader
      src={{ uri: `${mediaUrl}/svg/main_logo/${mainLogo}` }}
      style={stylesBase.mainLogo}
      isSvg
      svgWidth={160}
      svgHeight={32}
    />
  );
}

function ThemeLogo({ short }: { short: boolean }) {
  const { Logo: full, LogoShort, width, height } = useTheme().logo;
  const size = short ? { width: SHORT_SIZE, height: SHORT_SIZE } : { width, height };
  return <Image source={{ uri: short ? LogoShort : full }} style={size} resizeMode="contain" />;
}

const stylesBase = StyleSheet.create({ mainLogo: { width: 160, height: 32 } });
