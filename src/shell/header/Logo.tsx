import { Image } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataMediaUrlSelector, gitInitDataMainLogoSelector } from '@/core/init-data/selectors';
import { ImageLazyLoader } from '@/ui/image';
import { useTheme } from '@/ui/theme';

const SHORT_LOGO_SIZE = 32;

/** The logo from init data, or the theme's logo if there is none. The short version always comes from the theme. */
export function Logo({ short = false }: { short?: boolean }) {
  const mainLogo = useSelector(gitInitDataMainLogoSelector);
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);

  if (!mainLogo || short) return <ThemeLogo short={short} />;
  return <ImageLazyLoader src={{ uri: `${mediaUrl}/svg/main_logo/${mainLogo}` }} isSvg svgWidth={160} svgHeight={32} />;
}

function ThemeLogo({ short }: { short: boolean }) {
  const { Logo: fullLogo, LogoShort: shortLogo, width, height } = useTheme().logo;
  const size = short ? { width: SHORT_LOGO_SIZE, height: SHORT_LOGO_SIZE } : { width, height };
  return <Image source={{ uri: short ? shortLogo : fullLogo }} style={size} resizeMode="contain" />;
}
