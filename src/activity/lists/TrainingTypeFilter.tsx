import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { RadioButton } from '@/components/buttons/RadioButton';
import { Switch } from '@/components/buttons/Switch';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { OkCancelDialog } from '@/components/dialogs/OkCancelDialog';
import type { ActivityListFilters, ActivityStatus, ActivityType } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { trainingTypeColors } from '@/core/trainingTypeColors';
import { FilterProperty } from './tabDefinition';

type FilterValue = ActivityType | ActivityStatus;

const PROPERTIES: { property: FilterProperty; label: TextKey }[] = [
  { property: FilterProperty.TrainingType, label: 'Activity.TRAINING_TYPE_LABEL' },
  { property: FilterProperty.ActivityStatus, label: 'Activity.STATUS' },
];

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

type Props = {
  allFilters: ActivityListFilters;
  selectedFiltersValue: ActivityListFilters;
  filterProperty: FilterProperty;
  onFilterPropertyChange(property: FilterProperty): void;
  onSubmitValue(filters: ActivityListFilters): void;
  onClose(): void;
};

/** Only one property narrows the list at a time: the other goes back to all its values. */
export const TrainingTypeFilter = ({
  allFilters,
  selectedFiltersValue,
  filterProperty,
  onFilterPropertyChange,
  onSubmitValue,
  onClose,
}: Props) => {
  const [working, setWorking] = useState(selectedFiltersValue);
  const offered: FilterValue[] = allFilters[filterProperty] ?? [];
  const chosen: FilterValue[] = working[filterProperty] ?? [];

  const toggle = (value: FilterValue) =>
    setWorking({
      ...working,
      [filterProperty]: chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value],
    });
  const submit = () => {
    onSubmitValue({ ...allFilters, [filterProperty]: chosen });
    onClose();
  };

  return (
    <OkCancelDialog
      showCancelButton
      okDisabled={chosen.length === 0}
      onOk={submit}
      onCancel={onClose}
      style={styles.dialog}
    >
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View accessibilityRole="radiogroup" accessibilityLabel={t('General.FILTER')} style={styles.properties}>
          {PROPERTIES.filter(({ property }) => allFilters[property]?.length).map(({ property, label }) => (
            <RadioButton
              key={property}
              labelText={t(label)}
              labelStyle={text.subtitle}
              selected={property === filterProperty}
              onSelected={() => onFilterPropertyChange(property)}
            />
          ))}
        </View>
        {offered.map((value) => (
          <SwitchRow
            key={value}
            type={value}
            switchValue={chosen.includes(value)}
            onValueChange={() => toggle(value)}
          />
        ))}
      </ScrollView>
    </OkCancelDialog>
  );
};

type RowProps = { type: FilterValue; switchValue: boolean; onValueChange(): void };

const SwitchRow = ({ type, switchValue, onValueChange }: RowProps) => {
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
  dialog: { maxHeight: '75%' },
  content: { paddingHorizontal: space.small },
  properties: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space.xLarge,
    marginBottom: space.small,
    paddingBottom: space.small,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightPaleGray,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.medium, minHeight: TOUCH_SIZE + space.xSmall },
  square: { width: 20, height: 20, borderRadius: 4 },
  title: { ...text.body, flex: 1 },
});
