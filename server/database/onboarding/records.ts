/** What new riders answered, by account. */
export interface OnboardingRecords {
  horseBelongings: Record<string, unknown>;
  featuresOfInterest: Record<string, unknown>;
}
