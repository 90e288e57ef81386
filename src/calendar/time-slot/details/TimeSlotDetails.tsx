import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Switch } from '@/components/buttons/Switch';
import { radius, space, text } from '@/components/design';
import { LabelText } from '@/components/inputs/LabelText';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { formatTimeSpan } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { Section, SectionLabels } from '../../Section';
import { getTimeSlotAvailableEndTime, getTimeSlotAvailableStartTime } from '../slotTimes';
import { TrainingType } from '../TrainingType';
import { DetailsHeader } from './DetailsHeader';
import { repeatText } from './repeatText';
import { useTimeSlotDetails } from './useTimeSlotDetails';

export default function TimeSlotDetails(props: ScreenProps<'TimeSlotDetails'>) {
  const { isLoaded, slot, occurrence, changeAvailability, edit, remove } = useTimeSlotDetails(props);
  return (
    <View style={styles.screen}>
      <DetailsHeader disabled={!isLoaded} onEdit={edit} onDelete={remove} />
      {isLoaded ? (
        <ScrollView contentContainerStyle={styles.content}>
          <Availability isAvailable={slot.available} onChange={changeAvailability} />
          <View style={!slot.available && styles.unavailable}>
            <Section
              sectionName={SectionLabels.TIME}
              sectionData={formatTimeSpan(getTimeSlotAvailableStartTime(slot), getTimeSlotAvailableEndTime(slot))}
            />
            {occurrence.enabled && <Section sectionName={SectionLabels.REPEAT} sectionData={repeatText(occurrence)} />}
            <Section sectionName={SectionLabels.LOCATION} sectionData={slot.location} />
            <LabelText text={t('Calendar.TRAINING_TYPE')} style={styles.typesTitle} />
            <View style={styles.types}>
              {slot.trainingTypes.map((type) => (
                <TrainingType key={type} type={type} />
              ))}
            </View>
          </View>
        </ScrollView>
      ) : (
        <LoadingScreen size="large" />
      )}
    </View>
  );
}

const Availability = ({ isAvailable, onChange }: { isAvailable: boolean; onChange(isAvailable: boolean): void }) => (
  <View style={styles.availability}>
    <View style={styles.switchRow}>
      <Text style={text.subtitle}>{t('General.AVAILABLE')}</Text>
      <Switch accessibilityLabel={t('General.AVAILABLE')} value={isAvailable} onValueChange={onChange} />
    </View>
    <Text style={styles.tip}>
      {t('Calendar.TIP')}
      <Text style={text.label}>{t('Calendar.TIP_DESCRIPTION')}</Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: space.small, padding: space.large },
  availability: {
    gap: space.small,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: colors.mintGreen,
  },
  switchRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tip: { ...text.label, fontFamily: font.BOLD, color: colors.richBlack },
  unavailable: { opacity: 0.3 },
  typesTitle: { marginTop: space.xLarge, marginBottom: space.medium },
  types: { flexDirection: 'row', flexWrap: 'wrap', gap: space.small },
});
