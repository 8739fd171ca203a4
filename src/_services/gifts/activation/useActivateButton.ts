import { useGiftMessages } from '../messages';
import type { Gift } from '../types';
import { isButtonDisabled } from './isButtonDisabled';

/** Returns the props of the button that activates a gift or collects its cashback. */
export function useActivateButton(gift: Gift) {
  const { activate, collect } = useGiftMessages();
  const disabled = isButtonDisabled(gift);
  const canCollect = gift.cashback_available || disabled;
  return { disabled, kind: canCollect ? 'primary2' : 'primary1', text: canCollect ? collect : activate } as const;
}
