import { createContext } from 'react';
import type { Gift, GiftCartSlot } from '../types';

interface DepositSettings {
  /** Called by the gifts' modals instead of activating the gift. */
  customActivate?: (slot: GiftCartSlot, gift: Gift) => void;
}

export const DepositSettingsContext = createContext<DepositSettings>({});
