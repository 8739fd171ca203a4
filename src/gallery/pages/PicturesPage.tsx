/*
 * Shows the image component with a theme logo, an SVG of given size and an address that leads to
 * no picture, so its fallback can be seen.
 */
import { StyleSheet } from 'react-native';
import { Section } from '@/gallery/Section';
import { ImageLazyLoader } from '@/ui/image';
import { useTheme } from '@/ui/theme';

export function PicturesPage() {
  const { logo } = useTheme();
  return (
    <>
      <Section title="Picture">
        <ImageLazyLoader src={{ uri: logo.LogoShort }} />
      </Section>
      <Section title="SVG">
        <ImageLazyLoader isSvg svgWidth={48} svgHeight={48} src={{ uri: '/svg/flag-en.svg' }} />
      </Section>
      <Section title="Picture that can't be loaded">
        <ImageLazyLoader src={{ uri: '/there-is-none.png' }} style={stylesBase.area} fullSize />
      </Section>
    </>
  );
}

/**
 * The missing picture provides no dimensions, so its area is set here.
 */
const stylesBase = StyleSheet.create({ area: { height: 100, width: '100%' } });
