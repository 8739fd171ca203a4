/*
 * Fits an image into a square of the button's icon size. `style` can change that size, but
 * `resizeMode` is fixed because it follows `rest`.
 */
import { Image, type ImageProps } from 'react-native';
import { useButtonContent } from './ButtonContext';

export type ButtonImgProps = ImageProps;

/** A picture instead of the button's icon. */
export function ButtonImg({ style, ...rest }: ButtonImgProps) {
  const { iconSize } = useButtonContent();
  return <Image {...rest} resizeMode="contain" style={[{ width: iconSize, height: iconSize }, style]} />;
}
