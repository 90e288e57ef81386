import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { getDayOfWeekThreeChars } from '@/core/format';
import { strftime, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { cardText } from '../cardText';

export const DateColumn = ({ date, isDeadline = false }: { date: string; isDeadline?: boolean }) => {
  const day = new Date(date).getDate();
  const month = strftime(date, '%b');
  return (
    <View accessible style={styles.column}>
      {isDeadline && <Text style={[cardText.label, styles.deadline]}>{t('Activity.DEADLINE')}:</Text>}
      <Text style={styles.word}>{getDayOfWeekThreeChars(date)}</Text>
      {isDeadline ? (
        <Text style={text.subtitle}>{`${day} ${month}`}</Text>
      ) : (
        <>
          <Text style={styles.day}>{day}</Text>
          <Text style={styles.word}>{month}</Text>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: {
    minWidth: 44,
    alignItems: 'center',
    paddingRight: space.medium,
    borderRightWidth: 1,
    borderRightColor: colors.silver,
  },
  deadline: { color: colors.softOrange },
  word: { ...text.caption, fontFamily: font.BOLD, textTransform: 'uppercase' },
  day: { ...text.title, fontSize: font.semiXXLarge },
});
