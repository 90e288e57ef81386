import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { Avatar } from '@/components/images/Avatar';
import { type ActivityRecord, ActivityStatus } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { getActivityStatusText } from '@/state/activities';
import { StatusBadge } from '../StatusBadge';

/** Who has booked, and how the booking stands. */
export const EventProfileView = ({ activity }: { activity: ActivityRecord }) => {
  const { riderPhoto, riderName, riderPhone, riderEmail, status, trainingSeriesId } = activity;
  return (
    <View style={styles.block}>
      <Avatar avatar={riderPhoto} />
      <View style={styles.rider}>
        <Text accessibilityRole="header" numberOfLines={1} style={text.subtitle}>
          {riderName}
        </Text>
        <Contact value={riderPhone} />
        <Contact value={riderEmail} />
      </View>
      <View style={styles.badges}>
        {!!status && (
          <StatusBadge
            label={getActivityStatusText(status)}
            color={status === ActivityStatus.ACCEPTED ? colors.tovanikGreen : colors.softOrange}
          />
        )}
        {!!trainingSeriesId && (
          <StatusBadge
            label={t('Activity.IS_A_PART_OF_SERIES')}
            color={colors.tovanikGreen}
            icon={<ColorfulSvg.Calendar width={14} height={14} fill={colors.white} />}
          />
        )}
      </View>
    </View>
  );
};

const Contact = ({ value }: { value?: string }) =>
  value ? (
    <Text selectable numberOfLines={1} style={text.label}>
      {value}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingVertical: space.large,
    borderBottomWidth: 1,
    borderBottomColor: colors.mintGreen,
  },
  rider: { flex: 1, gap: 2 },
  badges: { alignSelf: 'flex-start', alignItems: 'flex-end', gap: 6 },
});
