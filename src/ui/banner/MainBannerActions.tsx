import { StyleSheet, View } from 'react-native';
import { go } from '@/core/routing/history';
import { openOrAlert } from '@/platform/openOrAlert';
import { Button, type ButtonProps } from '@/ui/button';

export interface MainBannerActionsProps extends Omit<ButtonProps, 'text' | 'onPress'> {
  actionLink?: string;
  actionTitle?: string;
  isExternal?: boolean;
  onClick?: () => void;
  isLeft?: boolean;
}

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
