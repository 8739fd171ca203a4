import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { type EBackgroundGradients, replaceHtmlEntities } from '@/ui/banner';
import { BannerVideo } from '@/ui/banner/BannerVideo';
import { getPromotionFill } from '@/ui/gradient';
import { ImageLazyLoader } from '@/ui/image';
import { useTheme } from '@/ui/theme';
import { LimitTextScale, Typography, textShadow } from '@/ui/typography';

interface BannerProps {
  ref?: Ref<View>;
  title?: string;
  background?: EBackgroundGradients | '';
  imageSrc?: string;
  videoSrc?: string;
  /** Shown only if there is a title. */
  children?: ReactNode;
}

/** Slide of the compact layout. */
export function Banner({ ref, title, background, imageSrc, videoSrc, children }: BannerProps) {
  const theme = useTheme();
  return (
    <LimitTextScale>
      <View ref={ref} style={[stylesBase.banner, getPromotionFill(theme, background)]}>
        <View style={stylesBase.media}>
          {videoSrc ? (
            <BannerVideo src={videoSrc} poster={imageSrc} />
          ) : (
            <ImageLazyLoader src={{ uri: imageSrc }} fullSize imgStyle={stylesBase.picture} />
          )}
        </View>
        {!!title && (
          <>
            <Typography
              kind="secondary-13"
              size="xl"
              promo="banner"
              transforms="uppercase"
              numberOfLines={3}
              style={stylesBase.title}
            >
              {replaceHtmlEntities(title)}
            </Typography>
            {children}
          </>
        )}
      </View>
    </LimitTextScale>
  );
}

const BANNER_HEIGHT = 200;
const MEDIA_SIZE = 120;

const stylesBase = StyleSheet.create({
  banner: { width: '100%', height: BANNER_HEIGHT, padding: 16, borderRadius: 6, overflow: 'hidden' },
  media: { position: 'absolute', right: 0, bottom: 0, width: MEDIA_SIZE, height: MEDIA_SIZE, overflow: 'hidden' },
  picture: { width: MEDIA_SIZE, height: MEDIA_SIZE },
  title: { ...textShadow, lineHeight: 24 },
});
