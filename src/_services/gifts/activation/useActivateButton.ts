import { useGiftMessages } from '../messages';
import type { Gift } from '../types';
import { isButtonDisabled } from './isButtonDisabled';

/** What the button says that activates a gift, or collects what it has brought. */
export function useActivateButton(gift: Gift) {
  const { activate, collect } = useGiftMessages();
  const disabled = isButtonDisabled(gift);
  const isToCollect = gift.cashback_available || disabled;
  return { disabled, kind: isToCollect ? 'primary2' : 'primary1', text: isToCollect ? collect : activate } as const;
}
