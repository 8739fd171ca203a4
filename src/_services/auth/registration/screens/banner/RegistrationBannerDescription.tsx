/*
 * Prints a title and a subtitle in one colour, each only if it has text. The banner uses it both
 * for full offers and, with just a subtitle and a position in `style`, for the labels on its icon.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ColorToken } from '@/ui/theme';
import { type TypeSize, Typography, textShadow } from '@/ui/typography';

interface RegistrationBannerDescriptionProps {
  title?: string;
  subTitle?: string;
  titleSize?: TypeSize;
  subTitleSize?: TypeSize;
  kind?: ColorToken;
  style?: StyleProp<ViewStyle>;
}

/** An offer with its terms below. */
export function RegistrationBannerDescription({
  title,
  subTitle,
  titleSize = 'xl',
  subTitleSize = 'm',
  kind = 'secondary-13',
  style,
}: RegistrationBannerDescriptionProps) {
  // Only the default colour needs a shadow to be readable.
  const shadow = kind === 'secondary-13' && textShadow;
  // The conditions end in `null` instead of using `&&`, because an empty string directly inside a
  // `View` is an error in React Native.
  return (
    <View style={style}>
      {title ? (
        <Typography kind={kind} size={titleSize} lineHeight={titleSize} strong promo="card" style={shadow}>
          {title}
        </Typography>
      ) : null}
      {subTitle ? (
        <Typography kind={kind} size={subTitleSize} lineHeight={subTitleSize} style={shadow}>
          {subTitle}
        </Typography>
      ) : null}
    </View>
  );
}
