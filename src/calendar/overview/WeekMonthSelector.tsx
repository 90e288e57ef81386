import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

export const WeekMonthSelector = ({ isWeek, onChange }: { isWeek: boolean; onChange(isWeek: boolean): void }) => (
  <View accessibilityRole="radiogroup" style={styles.row}>
    <ViewButton title={t('Calendar.WEEK_CALENDAR_TITLE')} isCurrent={isWeek} onPress={() => onChange(true)} />
    <ViewButton title={t('Calendar.MONTH_CALENDAR_TITLE')} isCurrent={!isWeek} onPress={() => onChange(false)} />
  </View>
);

const REACH = { top: 6, bottom: 6 };

const ViewButton = ({ title, isCurrent, onPress }: { title: string; isCurrent: boolean; onPress(): void }) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isCurrent}
    disabled={isCurrent}
    onPress={onPress}
    hitSlop={REACH}
    style={[styles.button, isCurrent && styles.current]}
  >
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: space.small, paddingTop: space.medium, paddingBottom: 6 },
  button: {
    minWidth: 88,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.large,
    borderRadius: radius.pill,
    backgroundColor: colors.whiteSmoke,
  },
  current: { backgroundColor: colors.tovanikGreen },
  title: { ...text.label, fontFamily: font.BOLD, color: colors.richBlack },
});
