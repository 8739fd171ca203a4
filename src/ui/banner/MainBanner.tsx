import type { ReactNode, Ref } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getPromotionFill } from '@/ui/gradient';
import { ImageLazyLoader } from '@/ui/image';
import { useTheme } from '@/ui/theme';
import { LimitTextScale, Typography, textShadow } from '@/ui/typography';
import { BannerVideo } from './BannerVideo';
import type { EBackgroundGradients } from './backgrounds';
import { replaceHtmlEntities } from './bannerHelpers';

export interface MainBannerProps {
  ref?: Ref<View>;
  background?: EBackgroundGradients | '';
  imageSrc?: string;
  videoSrc?: string;
  imgStyle?: StyleProp<ImageStyle>;
  title?: string;
  caption?: string;
  children?: ReactNode;
}

export function MainBanner({
  ref,
  background,
  imageSrc,
  videoSrc,
  imgStyle,
  title,
  caption,
  children,
}: MainBannerProps) {
  const theme = useTheme();
  const window = useWindowDimensions();
  const isMediaOnly = !title && !caption && !children;

  return (
    <LimitTextScale>
      <View
        ref={ref}
        style={[
          stylesBase.banner,
          { minWidth: Math.min(MIN_WIDTH, window.width - MARGINS) },
          getPromotionFill(theme, background),
        ]}
      >
        <View style={[stylesBase.media, isMediaOnly && stylesBase.fullHeight]}>
          {videoSrc ? (
            <BannerVideo src={videoSrc} poster={imageSrc} />
          ) : (
            !!imageSrc && (
              <ImageLazyLoader
                src={{ uri: imageSrc }}
                fullSize
                // Pictures have different proportions; "contain" shows all of them completely.
                fit="contain"
                style={stylesBase.picture}
                imgStyle={imgStyle}
              />
            )
          )}
        </View>
        {(!!title || !!children) && (
          <View style={stylesBase.content}>
            {!!title && (
              <Typography
                kind="secondary-13"
                size="xl"
                promo="banner"
                align="center"
                transforms="uppercase"
                numberOfLines={2}
                style={textShadow}
              >
                {replaceHtmlEntities(title)}
              </Typography>
            )}
            {children}
          </View>
        )}
        {!!caption && (
          <Typography kind="secondary-13" size="sm" align="center" numberOfLines={4} style={stylesBase.caption}>
            {replaceHtmlEntities(caption)}
          </Typography>
        )}
      </View>
    </LimitTextScale>
  );
}

const MIN_WIDTH = 344;
/** Left and right margin of a banner together. */
const MARGINS = 16;

const stylesBase = StyleSheet.create({
  banner: { width: '100%', height: 290, borderRadius: 6, overflow: 'hidden', alignItems: 'center' },
  // Shrinks if large text needs the space.
  media: { width: '100%', height: 112, flexShrink: 1 },
  fullHeight: { height: '100%' },
  picture: { maxWidth: 480, alignSelf: 'center' },
  content: {
    flexGrow: 1,
    width: '100%',
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  caption: { maxWidth: 344, marginTop: 'auto', marginBottom: 16, paddingHorizontal: 16 },
});
