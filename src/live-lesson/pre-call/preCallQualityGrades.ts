import { grading } from '../quality/qualityGrades';

const SHORT_TEXTS = {
  excellent: 'Streaming.EXCELENT_QUALITY',
  medium: 'Streaming.ACCEPTABLE_QUALITY',
  poor: 'Streaming.BAD_QUALITY',
} as const;

export const videoQuality = grading('video', SHORT_TEXTS);
export const audioQuality = grading('audio', SHORT_TEXTS);
