import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Icon, isIconName } from '@/ui/icon';
import { ImageLazyLoader, type ImageLazyLoaderProps } from '@/ui/image';
import { Path, Rect, Svg } from '@/ui/svg';
import { useTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import type { Gift } from '../types';

interface GiftPictureProps extends GiftPromoMediaProps {
  gift: Gift;
  isTile?: boolean;
}

/** Drawn picture of a gift with its title and subtitle. */
export function DefaultGiftPicture({ gift, isTile = false, ...rest }: GiftPictureProps) {
  const { icon, title, subtitle } = gift.image_description;
  const iconName = isTile && isIconName(icon) ? icon : undefined;
  return (
    <GiftPromoMedia {...rest}>
      <GiftPromoMediaDescription
        style={iconName && stylesBase.withIcon}
        icon={iconName && <Icon name={iconName} size={24} color="secondary-17" />}
        title={
          title && (
            <Typography size={isTile ? 'm' : 'lg'} strong align="center" kind="secondary-17">
              {title}
            </Typography>
          )
        }
        subtitle={
          subtitle && (
            <Typography size="sm" strong align="center" kind="secondary-17">
              {subtitle}
            </Typography>
          )
        }
      />
    </GiftPromoMedia>
  );
}

interface GiftPromoMediaProps extends ViewProps, Omit<GiftPromoMediaSvgProps, 'size'> {
  ref?: Ref<View>;
  height?: number;
}

/** Hexagon with a band across, on which the children are shown. */
export function GiftPromoMedia({
  height = 80,
  isActive,
  isDisabled,
  isGiftImage,
  style,
  children,
  ...rest
}: GiftPromoMediaProps) {
  const size = { width: Math.floor(height * 1.2), height };
  return (
    <View {...rest} style={[style, size]}>
      <GiftPromoMediaSvg size={size} isActive={isActive} isDisabled={isDisabled} isGiftImage={isGiftImage} />
      <View style={[stylesBase.content, { top: height * -0.02 }]}>{children}</View>
    </View>
  );
}

const HEXAGON =
  'M46 6.1a4 4 0 0 1 4 0L76.4 21.3a4 4 0 0 1 2 3.5V55.2a4 4 0 0 1-2 3.5L50 73.9a4 4 0 0 1-4 0L19.6 58.7a4 4 0 0 1-2-3.5V24.8a4 4 0 0 1 2-3.5Z';

interface GiftPromoMediaSvgProps {
  size?: { width: number; height: number };
  isActive?: boolean;
  isDisabled?: boolean;
  /** Swaps the colours of the hexagon and its outline. */
  isGiftImage?: boolean;
}

export function GiftPromoMediaSvg({
  size = { width: 96, height: 80 },
  isActive = true,
  isDisabled = false,
  isGiftImage = false,
}: GiftPromoMediaSvgProps) {
  const { colors } = useTheme();
  const [fill, outline] = isGiftImage
    ? [colors['primary-1-300'], colors['primary-1-200']]
    : [colors['primary-1-200'], colors['primary-1-300']];
  const activityColor = isActive ? 'brand-color-2-500' : 'error-500';
  const bandColor = isDisabled ? 'primary-1-100' : activityColor;
  return (
    <Svg {...size} viewBox="0 0 96 80" aria-hidden>
      <Path d={HEXAGON} fill={fill} stroke={outline} strokeWidth={8} />
      <Rect y={12.5} width={96} height={55} rx={4} fill={colors[bandColor]} />
    </Svg>
  );
}

interface DescriptionProps extends ViewProps {
  ref?: Ref<View>;
  icon?: ReactNode;
  title?: ReactNode;
  subtitle?: ReactNode;
}

export function GiftPromoMediaDescription({ icon, title, subtitle, style, ...rest }: DescriptionProps) {
  const [maxHeight, setMaxHeight] = useState(0);
  const [height, setHeight] = useState(0);
  if (!icon && !title && !subtitle) return null;
  const scale = maxHeight && height > maxHeight ? maxHeight / height : 1;
  return (
    <View
      {...rest}
      onLayout={({ nativeEvent }) => setMaxHeight(nativeEvent.layout.height)}
      style={[stylesBase.textBox, style]}
    >
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[stylesBase.description, { transform: [{ scale }] }]}
      >
        {icon}
        {title}
        {subtitle}
      </View>
    </View>
  );
}

/** Picture from the server, instead of a drawn one. */
export function GiftPromoMediaPicture({ style, ...rest }: Pick<ImageLazyLoaderProps, 'src' | 'name' | 'style'>) {
  return <ImageLazyLoader {...rest} fullSize imgStyle={stylesBase.image} style={[stylesBase.picture, style]} />;
}

const stylesBase = StyleSheet.create({
  content: { position: 'absolute', width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  // At most as high as the band.
  textBox: { justifyContent: 'center', maxWidth: '100%', maxHeight: '69%' },
  // The icon overlaps the band's upper edge.
  withIcon: { marginTop: -14, maxHeight: 66 },
  description: { alignItems: 'center' },
  picture: { width: '100%', height: '70%', top: '2%' },
  image: { borderRadius: 4 },
});
