import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RadioButton } from '@/components/buttons/RadioButton';
import { space, text } from '@/components/design';
import { OkCancelDialog } from '@/components/dialogs/OkCancelDialog';
import type { ActivityListFilters } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { type FilterValue, SwitchRow } from '../SwitchRow';
import { FilterProperty } from './tabDefinition';

const PROPERTIES: { property: FilterProperty; label: TextKey }[] = [
  { property: FilterProperty.TrainingType, label: 'Activity.TRAINING_TYPE_LABEL' },
  { property: FilterProperty.ActivityStatus, label: 'Activity.STATUS' },
];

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
});
