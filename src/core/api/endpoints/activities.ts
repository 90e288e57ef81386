import { timeZoneName } from '@/core/i18n/locale';
import { getJson, post, postQuestion, put, remove } from '../client';
import { path } from '../query';
import type {
  ActivityChanges,
  ActivityListFilters,
  ActivityRecord,
  ActivityType,
  BookingRequest,
  BulkAcceptRequest,
  BulkCancelRequest,
  BulkDeclineRequest,
  BulkOperationCandidates,
  BulkOperationSearch,
  CrmFeedback,
  FeedbackAudioUpload,
  FeedbackVideoUpload,
  NearestSession,
  ReversedBookingRequest,
  SessionRating,
} from '../records';

export const setActivity = (booking: BookingRequest) => post('/activities', booking);

export const createReversedBooking = (proposal: ReversedBookingRequest) =>
  post(path`/activities/createReversed?timeZoneName=${timeZoneName}`, proposal);

/** Whether the rider already has an activity with that trainer in the week of that date. */
export const checkIfActivityExists = (date: string, trainerId: string) =>
  getJson<boolean>(path`/activities/rider/${date}/${trainerId}`);

export const getActivityByTypeAndId = (type: ActivityType, id: string, loadInvoiceInformation = false) =>
  getJson<ActivityRecord>(path`/activities/${type}/${id}?loadInvoiceInformation=${loadInvoiceInformation}`);

export const putEditActivity = (id: string, type: ActivityType, { date, duration, message }: ActivityChanges) =>
  put(path`/activities/${type}/${id}`, { date, duration, message });

export const removeActivity = (type: ActivityType, id: string) => remove(path`/activities/${type}/${id}`);

export const getGroupTrainingInfo = (start: string) => getJson<ActivityRecord[]>(path`/activities/group/${start}`);

const PAGE_SIZE = 5;

const pageOf = (list: string, skip?: number, count?: number) =>
  `/activities/${list}?count=${count || PAGE_SIZE}&skip=${skip || 0}`;

export const getActivity = (
  filters?: ActivityListFilters | null,
  skip?: number,
  count?: number,
  loadInvoiceInformation = false,
) =>
  postQuestion<ActivityRecord[]>(
    `${pageOf('upcoming', skip, count)}&loadInvoiceInformation=${loadInvoiceInformation}`,
    { ...filters },
  );

export const activityRequests = (filters?: ActivityListFilters | null, skip?: number, count?: number) =>
  postQuestion<ActivityRecord[]>(pageOf('requests', skip, count), { ...filters });

export const activityRequestsReversed = (filters?: ActivityListFilters | null, skip?: number, count?: number) =>
  postQuestion<ActivityRecord[]>(pageOf('requests/reversed', skip, count), { ...filters });

export const getFeedbacks = (filters?: ActivityListFilters | null, skip?: number, count?: number) =>
  postQuestion<ActivityRecord[]>(pageOf('history', skip, count), { ...filters });

export const getActivitiesForBulkOperation = ({ operation, otherUserId, since }: BulkOperationSearch) =>
  getJson<BulkOperationCandidates>(path`/activities/bulk/${operation}`, { otherUserId, since });

export const postBulkAcceptActivities = (data: BulkAcceptRequest) => post('/activities/bulk/accept', data);

export const postBulkDeclineActivities = ({
  activitiesIds,
  declineMessage,
  silenceNotifications,
}: BulkDeclineRequest) => post('/activities/bulk/decline', { activitiesIds, declineMessage, silenceNotifications });

export const postBulkCancelActivities = ({ activitiesIds, cancelMessage, silenceNotifications }: BulkCancelRequest) =>
  post('/activities/bulk/cancel', { activitiesIds, cancelMessage, silenceNotifications });

export const sendFeedback = (type: ActivityType, id: string, feedback: string, audioIncluded: boolean) =>
  post(path`/activities/${type}/${id}/sendFeedback`, { feedback, audioIncluded });

export const getSignedS3UrlToUploadVideoForFeedback = (contentType: string) =>
  getJson<FeedbackVideoUpload>('/activities/feedback/uploadVideoUrl', { mime: contentType });

export const getSignedS3UrlToUploadAudioFeedback = (activityId: string, contentType: string) =>
  getJson<FeedbackAudioUpload>(path`/activities/feedback/${activityId}/uploadAudioUrl`, { mime: contentType });

export const ratingSession = (rating: SessionRating) => post('/activities/ratingSession', rating);

export const getNextTraining = (riderId?: string) =>
  getJson<{ nextSessions: NearestSession[] }>(
    riderId ? path`/activities/trainer/nearest?riderId=${riderId}` : '/activities/trainer/nearest/',
  );

export const getAllSessionsByRiderId = (riderId: string) =>
  getJson<ActivityRecord[]>(path`/activities/trainer/all/${riderId}`);

export const loadFeedbackForRider = (riderId: string) =>
  getJson<CrmFeedback[]>(path`/activities/trainer/feedbacks/${riderId}`);
