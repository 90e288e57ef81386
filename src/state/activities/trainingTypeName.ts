import { ActivityType } from '@/core/api/records/activities';
import type { TextKey } from '@/core/i18n';
import { t } from '@/core/i18n/translate';

const names = new Map<string, TextKey>([
  [ActivityType.TRADITIONAL_TRAINING, 'Calendar.TRADITIONAL_TRAINING'],
  [ActivityType.DIGITAL_TRAINING, 'Calendar.DIGITAL_TRAINING'],
  [ActivityType.FEEDBACK, 'Calendar.FEEDBACK_TRAINING'],
]);

export const getTrainingTypeName = <None extends null | undefined = never>(type: string | None): string | None => {
  if (!type) return type;
  const key = names.get(type);
  if (!key) throw new Error(`Unknown training type name: ${type}`);
  return t(key);
};

/** For screens: one odd record of the server must not take the rest down, so its type stands as it came. */
export const getTrainingTypeNameOrRaw = (type: string | null | undefined): string =>
  type && names.has(type) ? getTrainingTypeName<never>(type) : (type ?? '');
