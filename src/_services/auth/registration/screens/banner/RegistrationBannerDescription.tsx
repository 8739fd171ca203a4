import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ColorToken } from '@/ui/theme';
import { type TypeSize, Typography } from '@/ui/typography';

interface RegistrationBannerDescriptionProps {
  title?: string;
  subTitle?: string;
  titleSize?: TypeSize;
  subTitleSize?: TypeSize;
  kind?: ColorToken;
  style?: StyleProp<ViewStyle>;
}

/** One offer of the banner: what it is, and its terms below. */
export function RegistrationBannerDescription({
  title,
  subTitle,
  titleSize = 'xl',
  subTitleSize = 'm',
  kind = 'secondary-13',
  style,
}: RegistrationBannerDescriptionProps) {
  return (
    <View style={style}>
      {title ? (
        <Typography kind={kind} size={titleSize} lineHeight={titleSize} strong promo="card">
          {title}
        </Typography>
      ) : null}
      {subTitle ? (
        <Typography kind={kind} size={subTitleSize} lineHeight={subTitleSize}>
          {subTitle}
        </Typography>
      ) : null}
    </View>
  );
}
