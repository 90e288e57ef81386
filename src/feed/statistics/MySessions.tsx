import { mdiCalendarMonthOutline, mdiCheckAll } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { radius, space, text as texts } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import type { SessionsStats } from '@/core/api';
import { formatDurationToHours } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font, size } from '@/core/theme';
import { Figure, SlideHeader } from './slideParts';

export const MySessions = ({ sessionsStats: stats }: { sessionsStats: SessionsStats }) => (
  <>
    <SlideHeader title={t('Feed.MY_TRAININGS')} />
    <View style={styles.times}>
      <Figure label={`${t('Feed.SESSIONS_TIME_THIS_WEEK')}:`} value={formatDurationToHours(stats.weekMinutes)} />
      <Figure label={`${t('Feed.SESSIONS_TIME_THIS_MONTH')}:`} value={formatDurationToHours(stats.monthMinutes)} />
      <Figure label={`${t('Feed.SESSIONS_TIME_TOTAL')}:`} value={formatDurationToHours(stats.totalMinutes)} />
    </View>
    <View style={styles.pills}>
      <SessionButton
        image={mdiCalendarMonthOutline}
        text={`${stats.upcomingSessionsCount} ${t('Feed.SESSIONS_UPCOMING')}`}
      />
      <SessionButton image={mdiCheckAll} text={`${stats.completedSessionsCount} ${t('Feed.SESSIONS_COMPLETED')}`} />
    </View>
  </>
);

const SessionButton = ({ image, text }: { image: string; text: string }) => (
  <View style={styles.pill}>
    <View style={styles.circle}>
      <Icon path={image} size={16} color={colors.deepGreen} />
    </View>
    <Text style={styles.count}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  times: { flexGrow: 1, flexDirection: 'row', justifyContent: 'space-between', gap: space.small },
  pills: { flexDirection: 'row', gap: space.small, marginTop: space.small },
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.isSmall ? space.xSmall : space.small,
    padding: size.isSmall ? space.xSmall : 6,
    borderRadius: radius.pill,
    backgroundColor: colors.white10,
  },
  circle: { padding: size.isSmall ? space.xSmall : 6, borderRadius: radius.pill, backgroundColor: colors.white },
  count: { ...(size.isSmall ? texts.caption : texts.label), flex: 1, fontFamily: font.BOLD, color: colors.white },
});
