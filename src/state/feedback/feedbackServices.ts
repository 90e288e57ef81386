import { createHandOver } from '../handOver';

/** What the screens around a feedback do once it is sent, handed over by them. */
export type FeedbackServices = {
  /** Resolves when the person has closed the message. */
  showRequestSent(): Promise<void>;
  openActivities(): void;
  /** Goes back one screen, if the feedback on this activity is still in front. */
  leaveAudioFeedback(activityId: string): void;
};

export const [feedbackServices, connectFeedbackServices] = createHandOver<FeedbackServices>('feedback');
