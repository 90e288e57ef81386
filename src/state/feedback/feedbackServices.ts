import { createHandOver } from '../handOver';

/** What the screens around a spoken feedback do once it is sent, handed over by them. */
type FeedbackServices = {
  /** Goes back one screen, if the feedback on this activity is still in front. */
  leaveAudioFeedback(activityId: string): void;
  /** False without a question while the form is in front: it tells of the failure itself. */
  isAudioFeedbackWantedAgain(activityId: string): Promise<boolean>;
};

export const [feedbackServices, connectFeedbackServices] = createHandOver<FeedbackServices>('feedback');
