import { mdiChevronRight } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton, Touchable } from '@/components/buttons';
import { TOUCH_SIZE } from '@/components/design';
import { Icon } from '@/components/icons';
import { LabelText } from '@/components/inputs';
import { FieldError } from '@/components/inputs/FieldError';
import { spokenField } from '@/components/spokenField';
import type { TrainingType } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { fieldLook } from '../fieldLook';
import { trackEventForm } from '../trackEventForm';

type Props = {
  value: number | null;
  error?: string;
  touched: boolean;
  onValueChange(id: number | null): void;
  trainingTypes: readonly TrainingType[];
  isLoggedEvent: boolean;
};

export const TrainingTypeSelect = ({ value, error, touched, onValueChange, trainingTypes, isLoggedEvent }: Props) => {
  const title = t('TrainingDiary.TRAINING_TYPE');
  const name = trainingTypes.find(({ id }) => id === value)?.name;
  const openList = () => {
    trackEventForm(isLoggedEvent, 'add_event_type_click');
    NavigationService.navigate('TrainingTypeSelect', { selectedItemId: value, onItemSelect: onValueChange });
  };
  return (
    <View>
      <LabelText text={title} />
      <View style={[fieldLook.line, styles.row]}>
        <Touchable onPress={openList} accessibilityLabel={spokenField(title, name)} style={[styles.row, styles.field]}>
          <Text numberOfLines={1} style={[fieldLook.value, styles.field, name === undefined && styles.placeholder]}>
            {name ?? title}
          </Text>
          {value === null && <Icon path={mdiChevronRight} color={colors.tovanikGreen} />}
        </Touchable>
        {value !== null && (
          <IconButton
            path={mdiChevronRight}
            size={24}
            color={colors.tovanikGreen}
            accessibilityLabel={`${t('Marnfeld.RESULT.COMPARE.OVERLAY.CLEAR')}, ${title}`}
            onPress={() => onValueChange(null)}
            style={styles.arrow}
          />
        )}
      </View>
      <FieldError error={touched && error} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  placeholder: { color: colors.placeholder },
  arrow: { width: TOUCH_SIZE, alignItems: 'flex-end' },
});
