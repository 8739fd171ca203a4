import { StyleSheet, View } from 'react-native';
import { go } from '@/core/routing/history';
import { openOrAlert } from '@/platform/openOrAlert';
import { Button, type ButtonProps } from '@/ui/button';

export interface MainBannerActionsProps extends Omit<ButtonProps, 'text' | 'onPress'> {
  /** An in-app path or, with `isExternal`, an outside URL. */
  actionLink?: string;
  actionTitle?: string;
  isExternal?: boolean;
  /** Called on every press, before the link opens. */
  onClick?: () => void;
  /** Aligns the button to the left instead of the centre. */
  isLeft?: boolean;
}

/** A banner's call to action. */
export function MainBannerActions({
  actionLink,
  actionTitle,
  isExternal,
  onClick,
  isLeft,
  ...rest
}: MainBannerActionsProps) {
  if (!actionLink || !actionTitle) return null;

  const handlePress = () => {
    onClick?.();
    if (isExternal) openOrAlert(actionLink);
    else go(actionLink);
  };
  return (
    <View style={[stylesBase.row, isLeft && stylesBase.left]}>
      <Button {...rest} size="s" text={actionTitle} onPress={handlePress} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'center' },
  left: { justifyContent: 'flex-start' },
});
