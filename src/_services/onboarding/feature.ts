import type { Feature } from '@/core/feature';
import { onboardingReducers } from './reducer';
import { OnboardingSaga } from './sagas';

export const onboarding = {
  reducers: { onboarding: onboardingReducers },
  workflows: [OnboardingSaga],
} satisfies Feature;
