export { GiftSettingsContext } from './GiftSettingsContext';
export { isButtonDisabled } from './isButtonDisabled';
export { useActivateButton } from './useActivateButton';
export { useActivateGift } from './useActivateGift';
export { useGiftRequests } from './useGiftRequests';
export { useGoToCashier, useLeaveGiftDetails } from './useGoToCashier';
export { useOnClickActivate } from './useOnClickActivate';
export { useOnPlayNow } from './useOnPlayNow';
