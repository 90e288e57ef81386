import dayjs from 'dayjs';
import type { StyleProp, ViewStyle } from 'react-native';
import { type ActivityRecord, ActivityType } from '@/core/api';
import { t } from '@/core/i18n';
import { lessonHeading } from '@/transactions/lessonHeading';
import { InfoRow } from './InfoRow';

type Props = { activity: ActivityRecord; statusText?: string; style?: StyleProp<ViewStyle> };

export const InvoiceActivityInfo = ({ activity, statusText, style }: Props) => {
  const { title, time } = describeActivity(activity);
  return <InfoRow label={t('Invoice.SESSION')} title={title} details={[time, statusText]} style={style} />;
};

export const describeActivity = (activity: ActivityRecord) => {
  const { type, date, duration } = activity;
  const title = lessonHeading(activity);
  if (type === ActivityType.FEEDBACK) return { title };
  const start = dayjs.utc(date).local();
  return {
    title,
    time: `${start.format('DD MMM, HH:mm')} - ${start.add(duration, 'minute').format('HH:mm')}`,
  };
};
