import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { ButtonBox } from '@/ui/button';
import { SvgWithTheme } from '@/ui/theme';
import { EIconsColors } from './constants';

interface FooterIconProps {
  icon: string;
  label?: string;
  /** Makes the icon a link. */
  onPress?: () => void;
  hitSlop?: number;
  iconStyle: StyleProp<ViewStyle>;
  style: StyleProp<ViewStyle>;
}

/** An icon from the server, in the footer's colours. */
export function FooterIcon({ icon, label, onPress, iconStyle, ...rest }: FooterIconProps) {
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const drawing = (
    <SvgWithTheme
      url={mediaUrl}
      name={icon}
      colors={[EIconsColors.PRIMARY, EIconsColors.SECONDARY]}
      style={iconStyle}
    />
  );
  if (!onPress) {
    return (
      <View {...rest} accessible accessibilityRole="image" accessibilityLabel={label}>
        {drawing}
      </View>
    );
  }
  return (
    <ButtonBox {...rest} accessibilityRole="link" accessibilityLabel={label} onPress={onPress}>
      {drawing}
    </ButtonBox>
  );
}
