import { Icon, type IconProps } from '@/ui/icon';

export type ButtonIconProps = IconProps;

export function ButtonIcon(props: ButtonIconProps) {
  return <Icon {...props} />;
}
