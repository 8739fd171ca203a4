import { createContext } from 'react';
import type { Gift, GiftCartSlot } from '../types';

interface DepositSettings {
  /** What the windows of the gifts within do in the place of an activation. */
  customActivate?: (slot: GiftCartSlot, gift: Gift) => void;
}

export const DepositSettingsContext = createContext<DepositSettings>({});
