import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TOUCH_SIZE, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import type { ActivityRecord } from '@/core/api';
import { TIME_FORMAT_OBJECT } from '@/core/format';
import { strftime, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';

export const formatStartTime = (date: string) => strftime(new Date(date), TIME_FORMAT_OBJECT.STRF_FORMAT);

type Props = { activity: Pick<ActivityRecord, 'id' | 'trainerId' | 'type' | 'date' | 'duration'> };

export const EditTrainingButton = ({ activity: { id, trainerId, type, date, duration } }: Props) => (
  <Touchable
    onPress={() =>
      NavigationShortcuts.activity.editTraining({ id, trainerId, type, date, time: formatStartTime(date), duration })
    }
    style={styles.button}
  >
    <ColorfulSvg.CalendarPen width={22} height={22} fill={colors.tovanikGreen} />
    <Text style={styles.label}>{t('General.EDIT')}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { minWidth: TOUCH_SIZE, minHeight: TOUCH_SIZE, alignItems: 'center', justifyContent: 'flex-end', gap: 3 },
  label: { ...text.caption, color: colors.richBlack },
});
