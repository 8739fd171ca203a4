import type { GestureResponderEvent } from 'react-native';
import { logFailure } from '@/core/log';
import { go } from '@/core/routing/history';
import { openUrl } from '@/platform/openUrl';
import { Typography, type TypographyProps } from './Typography';

export interface LinkProps extends TypographyProps {
  /** An in-app path, or an outside URL with `isExternal`. */
  to?: string;
  isExternal?: boolean;
}

/**
 * A text link. `onPress` is called before it opens. Without an underline it is bold, since its colour alone doesn't
 * distinguish it from the text around it.
 */
export function Link({
  to,
  isExternal,
  onPress,
  kind = 'brand-color-3-500',
  underline = true,
  strong = !underline,
  ...rest
}: LinkProps) {
  const follow = (event: GestureResponderEvent) => {
    const work = onPress?.(event);
    if (to && isExternal) openUrl(to).catch(logFailure);
    else if (to) go(to);
    return work;
  };
  return (
    <Typography accessibilityRole="link" kind={kind} underline={underline} strong={strong} {...rest} onPress={follow} />
  );
}
