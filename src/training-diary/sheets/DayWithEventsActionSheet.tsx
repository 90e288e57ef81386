import { ScrollView, StyleSheet } from 'react-native';
import { TOUCH_SIZE } from '@/components/design';
import { ActionSheet } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { type DiaryEntry, isAnalysisDay } from '../diaryEntry';
import { HorseEventListItem } from '../HorseEventListItem';

const Result = { CANCEL: 'CANCEL', CREATE_NEW_EVENT: 'CREATE_NEW_EVENT', VIEW_EVENT: 'VIEW_EVENT' } as const;

type Answer =
  | { action: typeof Result.VIEW_EVENT; data: DiaryEntry }
  | { action: typeof Result.CANCEL | typeof Result.CREATE_NEW_EVENT };

type Props = { events: DiaryEntry[]; allowedToCreateEvent: boolean; onResolve(answer: Answer): void };

export const DayWithEventsActionSheet = ({ events, allowedToCreateEvent, onResolve }: Props) => (
  <ActionSheet onCancel={() => onResolve({ action: Result.CANCEL })} contentStyle={styles.sheet}>
    <ScrollView nestedScrollEnabled style={styles.entries}>
      {events.map((entry, index) => (
        <HorseEventListItem
          key={isAnalysisDay(entry) ? index : entry.id}
          event={entry}
          showTimeInsteadOfIcons
          showHorseName
          onSelected={() => onResolve({ action: Result.VIEW_EVENT, data: entry })}
        />
      ))}
    </ScrollView>
    {allowedToCreateEvent && (
      <ActionSheet.Item
        text={t('TrainingDiary.NEW_TRAINING')}
        onPress={() => onResolve({ action: Result.CREATE_NEW_EVENT })}
      />
    )}
  </ActionSheet>
);

DayWithEventsActionSheet.Result = Result;

const styles = StyleSheet.create({
  // The rows reach from side to side, so they begin under the close icon.
  sheet: { paddingTop: TOUCH_SIZE, paddingHorizontal: 0 },
  entries: { maxHeight: 300 },
});
