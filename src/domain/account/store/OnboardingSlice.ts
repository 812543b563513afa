import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';

interface Onboarding {
  /** In per cent. */
  progress?: number;
}

const initialState: Onboarding = {};

/** How far the steps of the sign-up have come. */
export const OnboardingSlice = createSlice({
  name: 'Onboarding',
  initialState,
  reducers: {
    setOnboardingStepFullname: () => ({ progress: 33 }),
    setOnboardingStepBirthDate: () => ({ progress: 66 }),
    setOnboardingStepEmail: () => ({ progress: 100 }),
  },
  selectors: fieldsOf<Onboarding>()('progress'),
});

/** @public */
export const OnboardingSelectors = OnboardingSlice.selectors;
