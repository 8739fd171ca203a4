import { useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '@/ui/icon';
import { EdgeArrow, type EdgeArrowProps } from './EdgeArrow';
import { SwiperContext } from './SwiperContext';

export interface SwiperArrowProps extends Omit<EdgeArrowProps, 'isNext' | 'children'> {
  direction?: 'left' | 'right';
  iconStyle?: StyleProp<ViewStyle>;
}

/** An arrow button to the previous or next slide. */
export function SwiperArrow({ direction, iconStyle, ...rest }: SwiperArrowProps) {
  const { swipeToNext, swipeToPrev } = useContext(SwiperContext);
  const isNext = direction === 'right';
  return (
    <EdgeArrow {...rest} isNext={isNext} onPress={isNext ? swipeToNext : swipeToPrev}>
      <Icon name="arrow-2" size={20} style={iconStyle} />
    </EdgeArrow>
  );
}
