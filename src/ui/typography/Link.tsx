import type { GestureResponderEvent } from 'react-native';
import { logFailure } from '@/core/log';
import { go } from '@/core/routing/history';
import { openAddress } from '@/platform/openAddress';
import { Typography, type TypographyProps } from './Typography';

export interface LinkProps extends TypographyProps {
  /** An in-app path, or with `isExternal` an outside address. */
  to?: string;
  isExternal?: boolean;
}

/** A link in a text. `onPress` is called before `to` is followed. */
export function Link({ to, isExternal, onPress, kind = 'brand-color-3-500', underline = true, ...rest }: LinkProps) {
  const follow = (event: GestureResponderEvent) => {
    const work = onPress?.(event);
    if (to && isExternal) openAddress(to).catch(logFailure);
    else if (to) go(to);
    return work;
  };
  return <Typography accessibilityRole="link" kind={kind} underline={underline} {...rest} onPress={follow} />;
}
