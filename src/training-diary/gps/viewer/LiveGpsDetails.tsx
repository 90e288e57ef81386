import { mdiClockOutline, mdiMapMarkerDistance, mdiSpeedometer } from '@mdi/js';
import { useReducer } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { useInterval } from '@/components/hooks';
import { Icon } from '@/components/icons';
import { UserAvatarImage } from '@/components/images';
import { Row, SyncSafeAreaView } from '@/components/layout';
import type { GpsRideDetails } from '@/core/api';
import { formatDistanceKm, formatSpeedKph } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { getSpeedColor } from '../map/path';
import { formatRideDuration, formatTimeAgoText, JUST_NOW_MS } from './rideTimes';

const PUBLISHER_AVATAR_SIZE = 40;
const DOT_SIZE = 10;
const DOT_RING = 2;
/** On the picture's rim, at 45 degrees. */
const DOT_PLACE = (PUBLISHER_AVATAR_SIZE / 2) * (1 + Math.SQRT1_2) - DOT_SIZE / 2 - DOT_RING;

type Props = {
  details: GpsRideDetails;
  speedKph: number;
  distanceKm: number;
  isPublisherOnline: boolean;
  isCompleted: boolean;
};

export const LiveGpsDetails = ({ details, speedKph, distanceKm, isPublisherOnline, isCompleted }: Props) => {
  const { publisher, horse, startedDate, syncDate } = details;
  return (
    <SyncSafeAreaView edges={['left', 'bottom', 'right']} style={styles.sheet}>
      <Row style={styles.header}>
        <View>
          <UserAvatarImage photo={publisher.photo} size={PUBLISHER_AVATAR_SIZE} />
          {!isCompleted && (
            <View style={[styles.dot, { backgroundColor: isPublisherOnline ? colors.tovanikGreen : colors.red }]} />
          )}
        </View>
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.rider}>
            {publisher.name}
          </Text>
          <Text numberOfLines={1} style={text.label}>
            {t('TrainingDiary.GPS_TRACKER.RIDING_HORSE', { horseName: horse.name })}
          </Text>
        </View>
        {!isCompleted && (
          <Row style={styles.lastUpdate}>
            <Icon path={mdiClockOutline} size={14} color={colors.slateGray} />
            <Text style={styles.timeAgo}>
              <TimeAgoText key={syncDate} syncDate={syncDate} />
              {!isPublisherOnline && ` (${t('TrainingDiary.GPS_TRACKER.OFFLINE')})`}
            </Text>
          </Row>
        )}
      </Row>
      <Row>
        <Metric icon={mdiClockOutline} value={formatRideDuration(Date.parse(syncDate) - Date.parse(startedDate))} />
        {!isCompleted && (
          <Metric icon={mdiSpeedometer} value={formatSpeedKph(speedKph)} color={getSpeedColor(speedKph)} />
        )}
        <Metric icon={mdiMapMarkerDistance} value={formatDistanceKm(distanceKm)} />
      </Row>
    </SyncSafeAreaView>
  );
};

const TimeAgoText = ({ syncDate }: { syncDate: string }) => {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useInterval(redraw, JUST_NOW_MS);
  return formatTimeAgoText(Date.now() - Date.parse(syncDate));
};

const Metric = ({ icon, value, color = colors.richBlack }: { icon: string; value: string; color?: string }) => (
  <View style={styles.metric}>
    <Icon path={icon} size={22} color={color} />
    <Text style={[styles.value, { color }]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    gap: space.large,
    marginTop: -6,
    paddingHorizontal: space.large,
    paddingTop: space.large,
    paddingBottom: space.xLarge,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: '#efefef',
    backgroundColor: colors.white,
  },
  header: { alignItems: 'center', gap: space.medium },
  dot: {
    position: 'absolute',
    top: DOT_PLACE,
    left: DOT_PLACE,
    width: DOT_SIZE + 2 * DOT_RING,
    height: DOT_SIZE + 2 * DOT_RING,
    borderRadius: DOT_SIZE / 2 + DOT_RING,
    borderWidth: DOT_RING,
    borderColor: colors.white,
  },
  names: { flexShrink: 1, maxWidth: 200 },
  rider: { ...text.body, fontFamily: font.BOLD },
  lastUpdate: { flex: 1, minWidth: 90, alignItems: 'center', justifyContent: 'flex-end', gap: space.xSmall },
  timeAgo: { ...text.caption, flexShrink: 1 },
  metric: { flex: 1, alignItems: 'center', gap: space.xSmall },
  value: { ...text.subtitle, fontVariant: ['tabular-nums'] },
});
