import { mdiBellOutline } from '@mdi/js';
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { radius, space, text } from '@/components/design';
import { MarnfeldIconBtn, MarnfeldSpinnerBtn } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useAnalysisReminder } from './useAnalysisReminder';

const SCOPE = 'Marnfeld.ANALYSIS_RESULTS_SCREEN.REMINDER';

/** Invites a rider to plan the next analysis, or names the day of the one that is planned. */
export const AnalysisReminderSection = () => {
  const { reminder, isCreating, handleViewReminder, handleCreateReminder } = useAnalysisReminder();
  return (
    <View style={styles.panel}>
      <Text style={styles.info}>
        {reminder
          ? t(`${SCOPE}.NEAREST_INFO`, { date: dayjs(reminder.start).format('YY.MM.DD') })
          : t(`${SCOPE}.CREATE_INFO`)}
      </Text>
      {reminder ? (
        <MarnfeldIconBtn
          text={t(`${SCOPE}.NEAREST_PRESS`)}
          faIcon={mdiBellOutline}
          onPress={handleViewReminder}
          style={styles.button}
        />
      ) : (
        <MarnfeldSpinnerBtn
          text={t(`${SCOPE}.REMIND_ME`)}
          icon={mdiBellOutline}
          iconSize={18}
          showSpinner={isCreating}
          disabled={isCreating}
          onPress={handleCreateReminder}
          style={styles.button}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: space.large,
    padding: space.xLarge,
    borderRadius: radius.card,
    backgroundColor: colors.velor.gray,
  },
  info: { ...text.body, color: colors.velor.bodyText, textAlign: 'center' },
  button: { paddingHorizontal: space.xLarge, backgroundColor: colors.white },
});
