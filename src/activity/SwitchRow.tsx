import { StyleSheet, Text, View } from 'react-native';
import { Switch } from '@/components/buttons/Switch';
import { space, TOUCH_SIZE, text } from '@/components/design';
import type { ActivityStatus, ActivityType } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { trainingTypeColors } from '@/core/trainingTypeColors';

export type FilterValue = ActivityType | ActivityStatus;

const ROWS: Partial<Record<FilterValue, { title: TextKey; color: string }>> = {
  traditional_training: {
    title: 'PremiumCRM.CHART_TYPE.traditional_training',
    color: trainingTypeColors.traditional_training,
  },
  training: { title: 'PremiumCRM.CHART_TYPE.training', color: trainingTypeColors.training },
  feedback: { title: 'PremiumCRM.CHART_TYPE.feedback', color: trainingTypeColors.feedback },
  pending: { title: 'Activity.ACTIVITY_STATUS.pending', color: colors.softOrange },
  accepted: { title: 'Activity.ACTIVITY_STATUS.accepted', color: colors.tovanikGreen },
  cancelled: { title: 'Activity.ACTIVITY_STATUS.cancelled', color: colors.wisteria },
  declined: { title: 'Activity.ACTIVITY_STATUS.declined', color: colors.red },
};

type Props = { type: FilterValue; switchValue: boolean; onValueChange(): void };

/** Shows or hides the activities of one type or status. */
export const SwitchRow = ({ type, switchValue, onValueChange }: Props) => {
  const row = ROWS[type];
  const title = row ? t(row.title) : '';
  return (
    <View style={styles.row}>
      <View style={[styles.square, { backgroundColor: row?.color }]} />
      <Text style={styles.title}>{title}</Text>
      <Switch value={switchValue} onValueChange={onValueChange} accessibilityLabel={title} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.medium, minHeight: TOUCH_SIZE + space.xSmall },
  square: { width: 20, height: 20, borderRadius: 4 },
  title: { ...text.body, flex: 1 },
});
