import { StyleSheet, Text, View } from 'react-native';
import { Input } from '@/components/inputs';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';

/** The field keeps what is typed by itself, so that a letter redraws nothing. */
type Props = { initialValue: string; onValueChange(notes: string): void };

export const NotesInput = ({ initialValue, onValueChange }: Props) => (
  <View style={styles.area}>
    <Text style={styles.heading}>{t('TrainingDiary.PACKING_LIST.NOTES')}</Text>
    <Input
      multiline
      defaultValue={initialValue}
      onChange={onValueChange}
      onFocus={() => trackDiaryEvent('d_horse_checklist_comment_click')}
      placeholder={t('TrainingDiary.PACKING_LIST.NOTES')}
      autoCapitalize="sentences"
      style={styles.field}
    />
  </View>
);

const styles = StyleSheet.create({
  area: { gap: 10, marginTop: 20 },
  heading: { fontFamily: font.BOLD, fontSize: font.xSmall, color: colors.deepGreen, textTransform: 'uppercase' },
  field: {
    height: 136,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.deepGreen,
    borderBottomColor: colors.deepGreen,
    borderRadius: 2,
    fontFamily: font.REGULAR,
    textAlignVertical: 'top',
  },
});
