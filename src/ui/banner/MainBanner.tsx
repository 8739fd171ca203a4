import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { gradientStyle } from '@/ui/gradient';
import { ImageLazyLoader } from '@/ui/image';
import { useTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import type { EBackgroundGradients } from './backgrounds';

export interface MainBannerProps {
  background: EBackgroundGradients;
  imageSrc?: string;
  title?: string;
  caption?: string;
  /** Under the title. */
  children?: ReactNode;
}

/** The large promotional panel. */
export function MainBanner({ background, imageSrc, title, caption, children }: MainBannerProps) {
  const { gradients } = useTheme();
  const gradient = gradients[background] ?? gradients['gradient-1'];

  return (
    <View style={[stylesBase.banner, gradient && gradientStyle(gradient)]}>
      <View style={stylesBase.media}>
        {!!imageSrc && <ImageLazyLoader src={{ uri: imageSrc }} fullSize imgStyle={stylesBase.image} />}
      </View>
      <View style={stylesBase.content}>
        {!!title && (
          <Typography
            kind="secondary-13"
            size="xl"
            promo="banner"
            align="center"
            transforms="uppercase"
            numberOfLines={2}
          >
            {title}
          </Typography>
        )}
        {children}
      </View>
      {!!caption && (
        <Typography kind="secondary-13" size="sm" align="center" numberOfLines={4} style={stylesBase.caption}>
          {caption}
        </Typography>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  banner: { width: '100%', height: 290, borderRadius: 6, overflow: 'hidden', alignItems: 'center' },
  media: { width: '100%', height: 112 },
  image: { width: '100%', height: '100%' },
  content: { flex: 1, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  caption: { maxWidth: 344, paddingHorizontal: 16, paddingBottom: 16 },
});
