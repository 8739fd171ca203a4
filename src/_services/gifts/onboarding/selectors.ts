/*
 * Reads the queue of onboarding hints: the one in front, or a given one if it is queued.
 */
import type { RootState } from '@/app/state';
import type { EOnboardingHintTypes } from './types';

/** The hint that is shown now. */
export const getOnboardingRegistrationState = (state: RootState) => state.onboarding[0];

export const getOnboardingById = (id: EOnboardingHintTypes) => (state: RootState) =>
  state.onboarding.find((hint) => hint === id);
