import { StyleSheet, Text, View } from 'react-native';
import { BOOKING_TYPE_LOOKS } from '@/components/booking/bookingTypeLook';
import { useBookingStart } from '@/components/booking/useBookingStart';
import { space, text } from '@/components/design';
import { useFocusBlur } from '@/components/hooks';
import { Icon } from '@/components/icons';
import { LoadingScreen } from '@/components/screen-states';
import type { ActivityType } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { attribution } from '@/platform/attribution';
import { getBookingRequest } from '@/state/booking';
import { useAppSelector } from '@/state/hooks';
import { ChoiceCard, StepScreen } from './stepParts';

const TEXTS = {
  traditional_training: 'Training.TRADITIONAL_TRAINING',
  training: 'Training.DIGITAL_TRAINING',
  feedback: 'Training.FEEDBACK_ON_FILM',
} as const satisfies Record<ActivityType, string>;

export default function RiderBookingType({ route }: ScreenProps<'Book'>) {
  const { loading } = useAppSelector(getBookingRequest);
  const { getBookingType } = useBookingStart(route.params.trainer);
  useFocusBlur(() => attribution.logEvent('booking flow 1st step (Type)'));

  if (loading) return <LoadingScreen size="large" />;
  return (
    <StepScreen>
      {BOOKING_TYPE_LOOKS.map((look) => (
        <BookTypeCard key={look.type} {...look} onPress={() => getBookingType(look.type)} />
      ))}
      <View style={styles.information}>
        <Text style={styles.informationTitle}>{t('Training.BOOKING_INFO_TITLE')}</Text>
        <Text style={styles.informationText}>{t('Training.BOOKING_INFO_TEXT')}</Text>
      </View>
    </StepScreen>
  );
}

type CardProps = { type: ActivityType; color: string; picture: string; onPress(): void };

const BookTypeCard = ({ type, color, picture, onPress }: CardProps) => (
  <ChoiceCard minHeight={120} onPress={onPress}>
    <View style={[styles.panel, { backgroundColor: color }]}>
      <Icon path={picture} size={44} color={colors.white} />
    </View>
    <View style={styles.texts}>
      <Text style={text.subtitle}>{t(TEXTS[type])}</Text>
      <Text numberOfLines={3} style={text.label}>
        {t(`${TEXTS[type]}_DESCRIPTION`)}
      </Text>
    </View>
  </ChoiceCard>
);

const styles = StyleSheet.create({
  panel: { width: 52, height: 102, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  texts: { flex: 1, gap: space.xSmall },
  information: {
    gap: space.small,
    marginTop: 40,
    padding: space.large,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  informationTitle: { ...text.subtitle, fontSize: font.semiXLarge, lineHeight: 24 },
  informationText: { ...text.label, fontSize: 13 },
});
