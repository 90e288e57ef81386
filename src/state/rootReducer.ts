import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { TokenStore } from '@/core/api/tokens';
import { achievementNotification } from './achievements/achievementNotification';
import { achievements } from './achievements/achievements';
import { activity } from './activities/activity';
import { activityDetails } from './activities/activityDetails';
import { riderActivity } from './activities/riderActivity';
import { trainerActivity } from './activities/trainerActivity';
import { marnfeld } from './analysis/marnfeld';
import { appHeader } from './app-messages/appHeader';
import { onboardPopup } from './app-messages/onboardPopup';
import { updateAppMessage } from './app-messages/updateAppMessage';
import { booking } from './booking/booking';
import { riderBookingDuration, riderBookingType } from './booking/choices';
import { calendar } from './calendar/calendar';
import { eventDetails } from './calendar/eventDetails';
import { groupEventDetails } from './calendar/groupEventDetails';
import { newTimeSlot } from './calendar/newTimeSlot';
import { nextTimeSlot } from './calendar/nextTimeSlot';
import { premiumTrainerCrm } from './dashboard/premiumTrainerCrm';
import { riderFeed } from './feed/riderFeed';
import { topics } from './feed/topics';
import { videoDownloadToast } from './feed/videoDownloadToast';
import { audioFeedback } from './feedback/audioFeedback';
import { feedback } from './feedback/feedback';
import { inbox } from './inbox/inbox';
import { onboardingQuestionary } from './interests/interests';
import { invoice } from './invoice/invoice';
import { userLikes } from './likes/userLikes';
import { training } from './live-lesson/training';
import { history } from './payments/history';
import { payments } from './payments/payments';
import { transactions } from './payments/transactions';
import { unpaidInvoice } from './payments/unpaidInvoice';
import { bank } from './payout-account/bank';
import { payoutsActions } from './payout-account/payoutsActions';
import { requiredActions } from './payout-account/requiredActions';
import { trainerPayments } from './payout-account/trainerPayments';
import { phoneNumberSuggestion } from './profile/phoneNumberSuggestion';
import { profile } from './profile/profile';
import { registration } from './profile/registration';
import { archives } from './recorded-lessons/archives';
import { LOGOUT, login } from './session/login';
import { shared } from './session/shared';
import { favourites, favouritesIntention, favouritesTrainers } from './trainers/favourites';
import { suggestion } from './trainers/suggestion';
import { toast } from './trainers/toast';
import { trainers } from './trainers/trainers';
import { trainingDiary } from './training-diary/trainingDiary';

const slices = combineReducers({
  riderBookingDuration,
  riderBookingType,
  login,
  trainers,
  registration,
  profile,
  training,
  booking,
  feedback,
  audioFeedback,
  activity,
  trainerActivity,
  activityDetails,
  riderActivity,
  suggestion,
  riderFeed,
  shared,
  calendar,
  newTimeSlot,
  eventDetails,
  nextTimeSlot,
  favourites,
  favouritesTrainers,
  favouritesIntention,
  toast,
  archives,
  bank,
  payments,
  trainerPayments,
  history,
  invoice,
  unpaidInvoice,
  transactions,
  inbox,
  premiumTrainerCrm,
  payoutsActions,
  requiredActions,
  phoneNumberSuggestion,
  groupEventDetails,
  updateAppMessage,
  appHeader,
  trainingDiary,
  onboardingQuestionary,
  achievements,
  achievementNotification,
  topics,
  userLikes,
  onboardPopup,
  videoDownloadToast,
  marnfeld,
});

type State = ReturnType<typeof slices>;

const isOfSomebodyWhoLeft = (action: UnknownAction) =>
  typeof action.signIn === 'number' && action.signIn !== TokenStore.getSignIn();

/** A sign-out empties every slice but `shared`; what the former person's requests still bring reaches `shared` alone. */
export const rootReducer = (state: State | undefined, action: UnknownAction): State => {
  if (action.type === LOGOUT) return slices(state && { shared: state.shared }, action);
  if (state && isOfSomebodyWhoLeft(action)) {
    const next = shared(state.shared, action);
    return next === state.shared ? state : { ...state, shared: next };
  }
  return slices(state, action);
};
