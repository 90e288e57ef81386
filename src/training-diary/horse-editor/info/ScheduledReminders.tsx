import { mdiBellOutline, mdiChevronRight } from '@mdi/js';
import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons';
import { LabelText } from '@/components/inputs';
import { TovanikActivityIndicator } from '@/components/screen-states';
import type { ScheduledReminder } from '@/core/api';
import { formatTimeMoment } from '@/core/format';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getHorsesNearestScheduledReminders, loadHorsesNearestScheduledReminders } from '@/state/training-diary';
import { type EditCallbacks, HorseEventCalendar } from '../../HorseEventCalendar';

export const ScheduledReminders = memo(function ScheduledReminders({ horseId }: { horseId: string }) {
  const dispatch = useAppDispatch();
  const { data, loading, error } = useAppSelector(getHorsesNearestScheduledReminders);
  if (!loading && (error || !data?.length)) return null;

  const reload = () => {
    dispatch(loadHorsesNearestScheduledReminders([horseId])).catch(logUnhandled('HorseInfo'));
  };
  return (
    <View>
      <LabelText text={t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.SCHEDULED_REMINDERS_LABEL')} />
      <ScheduledRemindersList data={data} isLoading={loading} onHorseEventSaved={reload} onHorseEventDeleted={reload} />
    </View>
  );
});

type ListProps = EditCallbacks & { data: ScheduledReminder[] | null; isLoading: boolean };

const ScheduledRemindersList = ({ data, isLoading, ...callbacks }: ListProps) => {
  if (isLoading) return <TovanikActivityIndicator style={styles.loader} />;
  return data?.map((reminder) => (
    <Touchable
      key={reminder.id}
      onPress={() => HorseEventCalendar.goToEditHorseEventScreen(reminder, callbacks)}
      style={styles.row}
    >
      <Icon path={mdiBellOutline} size={20} color={colors.tovanikGreen} />
      <Text numberOfLines={1} style={styles.name}>
        {reminder.trainingTypeName}
      </Text>
      <Text style={text.label}>{dayjs(reminder.start).format('ll')}</Text>
      {!reminder.timeUnspecified && <Text style={text.label}>{formatTimeMoment(reminder.start)}</Text>}
      <Icon path={mdiChevronRight} size={22} color={colors.slateGray} style={styles.arrow} />
    </Touchable>
  ));
};

const styles = StyleSheet.create({
  loader: { alignSelf: 'center', marginTop: 20 },
  row: { height: 40, flexDirection: 'row', alignItems: 'center', gap: space.small, marginTop: 10 },
  name: { ...text.body, flex: 1 },
  arrow: { marginRight: -3 },
});
