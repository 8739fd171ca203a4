import { StyleSheet } from 'react-native';
import { Icon, type IconProps } from './Icon';

interface FoldArrowProps extends Omit<IconProps, 'name' | 'style'> {
  isOpen?: boolean;
}

/** An arrow that points up if `isOpen`, otherwise down. */
export const FoldArrow = ({ isOpen = false, ...iconProps }: FoldArrowProps) => (
  <Icon name="arrow-round" {...iconProps} style={isOpen ? stylesBase.up : stylesBase.down} />
);

const stylesBase = StyleSheet.create({
  up: { transform: [{ rotate: '-90deg' }] },
  down: { transform: [{ rotate: '90deg' }] },
});
