import type { GestureResponderEvent } from 'react-native';
import { logFailure } from '@/core/log';
import { go } from '@/core/routing/history';
import { openUrl } from '@/platform/openUrl';
import { Typography, type TypographyProps } from './Typography';

export interface LinkProps extends TypographyProps {
  /** An in-app path, or with `isExternal` an outside URL. */
  to?: string;
  isExternal?: boolean;
}

export function Link({
  to,
  isExternal,
  onPress,
  kind = 'brand-color-3-500',
  underline = true,
  // Without an underline, colour alone wouldn't distinguish the link from the text around it.
  strong = !underline,
  ...rest
}: LinkProps) {
  const handlePress = (event: GestureResponderEvent) => {
    const result = onPress?.(event);
    if (to && isExternal) openUrl(to).catch(logFailure);
    else if (to) go(to);
    // If `onPress` returns a promise, `Typography` disables the link until it settles.
    return result;
  };
  return (
    <Typography
      accessibilityRole="link"
      kind={kind}
      underline={underline}
      strong={strong}
      {...rest}
      onPress={handlePress}
    />
  );
}
