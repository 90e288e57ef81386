import { createHandOver } from '../handOver';

/** What the screens around a feedback do once it is sent, handed over by them. */
type FeedbackServices = {
  /** Resolves when the person has closed the message. */
  showRequestSent(): Promise<void>;
  /** If the request's form is still in front. */
  openActivities(): void;
  /** Goes back one screen, if the feedback on this activity is still in front. */
  leaveAudioFeedback(activityId: string): void;
  /** False without a question while the form is in front: it tells of the failure itself. */
  isRequestWantedAgain(): Promise<boolean>;
  isAudioFeedbackWantedAgain(activityId: string): Promise<boolean>;
};

export const [feedbackServices, connectFeedbackServices] = createHandOver<FeedbackServices>('feedback');
