import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { shadow, space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { ActivityType, type TrainerRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { attribution } from '@/platform/attribution';
import { isPartnerExpert } from '@/state/activities';
import { BOOKING_TYPE_LOOKS } from './bookingTypeLook';
import { useBookingStart } from './useBookingStart';

const LABELS = {
  traditional_training: 'Activity.FACE_TO_FACE',
  training: 'Activity.TRAINING_TYPE.training',
  feedback: 'Activity.TRAINING_TYPE.feedback',
} as const;

type Props = {
  trainer: TrainerRecord;
  /** Called in place of the booking when the trainer takes current students only. */
  handleStates(): void;
};

export const BookingTypeButtons = ({ trainer, handleStates }: Props) => {
  const { getBookingType } = useBookingStart(trainer);
  const isPartner = isPartnerExpert(trainer.id);

  const choose = (type: ActivityType) => {
    attribution.logEvent(`Trainer_profile_${type}`);
    if (trainer.currentStudentsOnly) handleStates();
    else getBookingType(type);
  };

  return (
    <View style={styles.column}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('Activity.SEND_BOOKING_REQUEST')}
      </Text>
      <View style={styles.row}>
        {BOOKING_TYPE_LOOKS.map(({ type, color, picture }) => (
          <View key={type} style={styles.place}>
            {(!isPartner || type === ActivityType.DIGITAL_TRAINING) && (
              <Touchable onPress={() => choose(type)} style={[styles.tile, { backgroundColor: color }]}>
                <Icon path={picture} size={50} color={colors.white} />
                <Text style={styles.label}>{t(isPartner ? 'Activity.DIGITAL_MEETING' : LABELS[type])}</Text>
              </Touchable>
            )}
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', gap: space.medium },
  title: { ...text.body, fontFamily: font.BOLD, textAlign: 'center' },
  row: { flexDirection: 'row', gap: space.medium },
  place: { flex: 1 },
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    gap: space.xSmall,
    paddingVertical: space.medium,
    // On a narrow phone the longest Swedish name just fits.
    paddingHorizontal: 1,
    borderRadius: 12,
    ...shadow.card,
  },
  label: { ...text.caption, fontFamily: font.BOLD, color: colors.white, textAlign: 'center' },
});
