import { Image, type ImageProps } from 'react-native';

export type ButtonImgProps = ImageProps;

export function ButtonImg(props: ButtonImgProps) {
  return <Image {...props} />;
}
