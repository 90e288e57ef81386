import { serverRequests } from '@/core/store';
import { audioFeedbackUpload } from './feedback/audioUploadWorkflow';
import { feedbackVideoUpload } from './feedback/videoUploadWorkflow';
import { chatList } from './inbox/chatListWorkflow';
import { batchedLikes } from './likes/likesWorkflow';
import { liveLessonStream } from './live-lesson/streamParametersWorkflow';
import { attributionEvents } from './payments/attributionEvents';
import { paymentAccount } from './payout-account/paymentAccountWorkflow';
import { signInAndOut } from './session/signInWorkflow';

/** Started with the store, in this order, and running as long as it. */
export const workflows = [
  serverRequests,
  signInAndOut,
  paymentAccount,
  chatList,
  liveLessonStream,
  batchedLikes,
  feedbackVideoUpload,
  audioFeedbackUpload,
  attributionEvents,
];
