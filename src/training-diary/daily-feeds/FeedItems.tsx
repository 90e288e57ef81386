import { mdiPlus } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { shadow, space, text } from '@/components/design';
import { Icon } from '@/components/icons';
import { LabelText } from '@/components/inputs';
import type { DailyFeed } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { formatTimeString, linesOf } from './dailyFeed';

const ICON_SIZE = 27;

type Props = { icon: string; title: string; onPress: () => void };

export const EmptyFeedItem = ({ icon, title, onPress }: Props) => (
  <Touchable onPress={onPress} style={[styles.card, styles.emptyCard]}>
    <Icon path={icon} size={ICON_SIZE} color={colors.tovanikGreen} />
    <Text style={styles.title}>{title}</Text>
    <Icon path={mdiPlus} size={24} color={colors.slateGray} />
  </Touchable>
);

export const FilledFeedItem = ({ icon, title, meal, onPress }: Props & { meal: DailyFeed }) => (
  <Touchable onPress={onPress} style={styles.card}>
    <Icon path={icon} size={ICON_SIZE} color={colors.tovanikGreen} />
    <View style={styles.content}>
      <View style={[styles.line, styles.heading]}>
        <Text style={styles.title}>{title}</Text>
        {meal.time ? (
          <Text style={text.label}>
            {t('TrainingDiary.HORSE_DATA.DAILY_FEED_TAB.AT_TIME_LABEL', { time: formatTimeString(meal.time) })}
          </Text>
        ) : null}
      </View>
      {Array.from(linesOf(meal).entries(), ([place, { name, amount }]) => (
        <View key={place} style={styles.line}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.amount}>{amount}</Text>
        </View>
      ))}
      {meal.notes ? (
        <>
          <LabelText text={t('DailyFeed.NOTES_LABEL')} style={styles.notesLabel} />
          <Text style={styles.notes}>{meal.notes}</Text>
        </>
      ) : null}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 358,
    flexDirection: 'row',
    gap: space.large,
    padding: 20,
    borderRadius: 15,
    backgroundColor: colors.white,
    ...shadow.card,
  },
  emptyCard: { height: 71, alignItems: 'center', paddingVertical: 0 },
  content: { flex: 1, gap: 6 },
  heading: { minHeight: ICON_SIZE, alignItems: 'center' },
  title: { ...text.body, flex: 1, fontFamily: font.BOLD, letterSpacing: 0.4, textTransform: 'uppercase' },
  line: { flexDirection: 'row', gap: space.medium },
  name: { ...text.body, flex: 1, color: colors.slateGray },
  amount: { ...text.body, maxWidth: '50%', fontFamily: font.BOLD, textAlign: 'right' },
  notesLabel: { marginTop: space.small },
  notes: { ...text.body, color: colors.slateGray },
});
