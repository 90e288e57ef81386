import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ascending } from '@/book/ascending';
import { dateFieldLook, formLook } from '@/book/formParts';
import { Btn, RadioButton } from '@/components/buttons';
import { DateCalendarPicker, TimePicker } from '@/components/dates';
import { space, TOUCH_SIZE } from '@/components/design';
import { LabelText, TextArea } from '@/components/inputs';
import { KeyboardAvoidingBottomView, ScreenContainer } from '@/components/layout';
import { LoadFailure, TovanikActivityIndicator } from '@/components/screen-states';
import { dateToYyyyMmDd, getToday } from '@/core/format';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { initialValuesOf, type TrainingValues, useTrainingDurations, useTrainingEdit } from './useTrainingEdit';

type Change = { onChange(changes: Partial<TrainingValues>): void };

export default function EditTrainingScreen({ route }: ScreenProps<'EditTraining'>) {
  const { training } = route.params;
  const [values, setValues] = useState(() => initialValuesOf(training));
  const change = useCallback<Change['onChange']>((changes) => setValues((before) => ({ ...before, ...changes })), []);
  const { isSubmitting, handleSubmit } = useTrainingEdit(training);
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={styles.screen}>
      <ScreenContainer scrollable barHeight={TOUCH_SIZE + 2 * space.large} contentContainerStyle={formLook.form}>
        <Start trainingDate={values.trainingDate} trainingTime={values.trainingTime} onChange={change} />
        <EditTrainingDurations trainerId={training.trainerId} currentDuration={values.duration} onChange={change} />
        <TextArea
          value={values.message}
          placeholder={t('Activity.ENTER_YOUR_COMMENT')}
          onChange={(message) => change({ message })}
        />
      </ScreenContainer>
      <KeyboardAvoidingBottomView hiddenHeight={bottom} style={[styles.foot, { paddingBottom: space.large + bottom }]}>
        <Btn text={t('Activity.EDIT_TRAINING')} disabled={isSubmitting} onPress={() => handleSubmit(values)} />
      </KeyboardAvoidingBottomView>
    </View>
  );
}

const Start = memo(
  ({ trainingDate, trainingTime, onChange }: Change & Pick<TrainingValues, 'trainingDate' | 'trainingTime'>) => (
    <View style={formLook.row}>
      <DateCalendarPicker
        title={t('Book.BOOK_DATE')}
        {...dateFieldLook}
        value={trainingDate}
        minDate={getToday()}
        onValueChange={(day) => day && onChange({ trainingDate: dateToYyyyMmDd(day) })}
        style={formLook.half}
      />
      <TimePicker
        title={t('Book.START_REVERSED_TIME')}
        {...dateFieldLook}
        value={trainingTime}
        onValueChange={(time) => time && onChange({ trainingTime: time })}
        style={formLook.half}
      />
    </View>
  ),
);

const EditTrainingDurations = memo(
  ({ trainerId, currentDuration, onChange }: Change & { trainerId: string; currentDuration: number }) => {
    const { durations, hasFailed, load } = useTrainingDurations(trainerId);
    return (
      <View accessibilityRole="radiogroup" accessibilityLabel={t('Book.BOOK_DURATION')}>
        <LabelText text={t('Book.BOOK_DURATION')} />
        <View style={[styles.durations, !durations && styles.loading]}>
          {!durations && (hasFailed ? <LoadFailure onTryAgain={load} /> : <TovanikActivityIndicator size="small" />)}
          {ascending(durations).map((duration) => (
            <RadioButton
              key={duration}
              labelText={String(duration)}
              selected={duration === currentDuration}
              onSelected={() => onChange({ duration })}
            />
          ))}
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  durations: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xLarge, minHeight: TOUCH_SIZE },
  loading: { alignItems: 'center', justifyContent: 'center' },
  foot: { padding: space.large, backgroundColor: colors.white },
});
