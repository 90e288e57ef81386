import { mdiRestore } from '@mdi/js';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { space, text } from '@/components/design';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import { MarnfeldIconBtn } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getMyHorses, getMyHorsesError, loadMyHorses } from '@/state/training-diary';
import { EditHorseTab } from '@/training-diary/EditHorseTab';
import { HorseEventCalendar } from '@/training-diary/HorseEventCalendar';
import { cardLook, SIDE_MARGIN } from '../cardLook';
import { CARD_GAP, fitHorseCards } from './fitHorseCards';
import { HorseCard } from './HorseCard';
import { openDiaryOf, openHorse } from './horseActions';

const HEIGHT = 152;
const logFailure = logUnhandled('HorsesCardsCarousel');

export const HorsesCardsCarousel = () => {
  const dispatch = useAppDispatch();
  const horses = useAppSelector(getMyHorses);
  const hasFailed = useAppSelector(getMyHorsesError);
  const window = useWindowDimensions();
  const load = () => {
    dispatch(loadMyHorses()).catch(logFailure);
  };
  useFocusBlur(load);

  if (hasFailed || !horses) {
    return (
      <View style={[cardLook.place, cardLook.rounded, styles.box]}>{hasFailed && <Failure onRetry={load} />}</View>
    );
  }
  if (horses.length === 0) return null;

  const { width, scrolls } = fitHorseCards(window.width, horses.length);
  return (
    <ScrollView
      horizontal
      scrollEnabled={scrolls}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.row}
    >
      {horses.map((horse) => (
        <HorseCard
          key={horse.id}
          horse={horse}
          style={{ width, height: HEIGHT }}
          onViewHorsePressed={() => openHorse(horse, EditHorseTab.HORSE_INFO)}
          onViewHorseFeedPressed={() => openHorse(horse, EditHorseTab.DAILY_FEED)}
          onCreateHorseEventPressed={() => HorseEventCalendar.showCreateEventActionSheetAsync(horse).catch(logFailure)}
          onOpenDiaryPressed={() => openDiaryOf(horse)}
        />
      ))}
    </ScrollView>
  );
};

const Failure = ({ onRetry }: { onRetry(): void }) => (
  <>
    <Text style={styles.failure}>{t('General.UNEXPECTED_ERROR')}</Text>
    <MarnfeldIconBtn faIcon={mdiRestore} text={t('General.TRY_AGAIN')} onPress={onRetry} />
  </>
);

const styles = StyleSheet.create({
  list: { flexGrow: 0, marginTop: space.large },
  row: { gap: CARD_GAP, paddingHorizontal: SIDE_MARGIN },
  box: {
    minHeight: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.medium,
    padding: space.large,
    backgroundColor: colors.velor.gray,
  },
  failure: { ...text.body, textAlign: 'center' },
});
