/** What the screens around a feedback do once it is sent, handed over by them. */
export type FeedbackServices = {
  /** Resolves when the person has closed the message. */
  showRequestSent(): Promise<void>;
  openActivities(): void;
  /** Goes back one screen, if the feedback on this activity is still in front. */
  leaveAudioFeedback(activityId: string): void;
};

const services: FeedbackServices = {
  showRequestSent: async () => undefined,
  openActivities: () => undefined,
  leaveAudioFeedback: () => undefined,
};

export const feedbackServices: Readonly<FeedbackServices> = services;

export const connectFeedbackServices = (connected: Partial<FeedbackServices>) => {
  Object.assign(services, connected);
};
