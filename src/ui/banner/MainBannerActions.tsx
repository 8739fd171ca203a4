import { logFailure } from '@/core/log';
import { openAddress } from '@/platform/openAddress';
import { Button, type ButtonProps } from '@/ui/button';

export interface MainBannerActionsProps extends Omit<ButtonProps, 'text' | 'onPress'> {
  /** An in-app path or, with `isExternal`, an outside address. */
  actionLink?: string;
  actionTitle?: string;
  isExternal?: boolean;
  /** Follows an in-app link. */
  onClick?: () => void;
}

/** A banner's call to action. */
export function MainBannerActions({ actionLink, actionTitle, isExternal, onClick, ...rest }: MainBannerActionsProps) {
  if (!actionLink) return null;
  return (
    <Button
      {...rest}
      size="s"
      text={actionTitle}
      onPress={() => (isExternal ? openAddress(actionLink).catch(logFailure) : onClick?.())}
    />
  );
}
