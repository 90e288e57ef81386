import { webAddresses } from '@/core/settings';

export const OnboardingAnalysisVideos = {
  VELOR_ONBOARDING_FIRST_VIDEO: {
    URL: `${webAddresses.assets}/assets/velor/onboarding-first.mp4`,
    BLURHASH: 'T5Dli=Nu^+01bZoz4Ts.9F~8$%IU',
  },
  VELOR_ONBOARDING_LAST_VIDEO: {
    URL: `${webAddresses.assets}/assets/velor/onboarding-last.mp4`,
    BLURHASH: 'T#Epi]ofofyGkCkCkEj]oLaIfkoe',
  },
};
