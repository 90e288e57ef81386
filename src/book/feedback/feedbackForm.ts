import dayjs from 'dayjs';
import { date, mixed, object, string } from '@/core/forms';
import { phoneRegExp } from '@/core/settings';
import type { PickedAsset } from '@/platform/image-picker';
import type { HorseChoice } from '../RiderHorseField';

export type FeedbackValues = {
  date: Date;
  videoUrl: string;
  videoFile: PickedAsset | null;
  message: string;
  phone: string;
  email: string;
  horseId: HorseChoice;
};

const VIDEO_FORMATS = new Map([
  ['video/x-m4v', 'm4v'],
  ['video/mp4', 'mp4'],
  ['video/quicktime', 'mov'],
]);

export const formatsList = [...VIDEO_FORMATS.values()].join(', ');

/** Anywhere in the text: riders paste whole invitations. */
const WEB_LINK = /https?:\/\/(www\.)?[-a-zA-Z0-9@:%._+~#=]{2,256}\.[a-z]{2,4}\b/;

const REQUIRED = 'General.REQUIRED_FIELD';

/** A trainer gets a week at least. In whole hours, so that a request that is sent again stays the same. */
export const earliestDeadline = () => dayjs().add(7, 'day').endOf('hour').toDate();

export const feedbackSchema = object({
  date: date().required(REQUIRED),
  videoFile: mixed<PickedAsset>()
    .nullable()
    .test('format', 'Feedback.FORBIDDEN_VIDEO_FORMAT_ERROR', (file) => !file?.type || VIDEO_FORMATS.has(file.type)),
  videoUrl: string().when('videoFile', ([file], link) =>
    file ? link : link.matches(WEB_LINK, 'Feedback.NOT_VALID_URL').required(REQUIRED),
  ),
  message: string().required(REQUIRED),
  email: string().email('Registration.INCORRECT_EMAIL').required(REQUIRED),
  phone: string().trim().matches(phoneRegExp, 'Registration.INVALID_PHONE_NUMBER').required(REQUIRED),
});
