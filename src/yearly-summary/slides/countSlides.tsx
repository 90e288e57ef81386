import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FormattedText } from '@/components/cards/FormattedText';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { Avatar } from '@/components/images/Avatar';
import { WebImage } from '@/components/images/WebImage';
import type { YearlySummaryData } from '@/core/api';
import { formatDistanceKm, formatSpeedKph } from '@/core/format';
import { unbroken } from '@/core/format/unbroken';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { useAppSelector } from '@/state/hooks';
import { getUserPhotoAltSizes } from '@/state/profile/selectors';
import { GenericSlide } from '../kit/GenericSlide';
import { ShrinkToFit } from '../kit/ShrinkToFit';
import { scaledSize } from '../scaledSize';
import { YearlySummaryImages } from '../YearlySummaryImages';
import { GenericCount } from './GenericCount';
import { sectionColors } from './sectionColors';

type Advance = { onNextSlide(): void };
type Section<Name extends keyof YearlySummaryData> = NonNullable<YearlySummaryData[Name]> & Advance;

export const DigitalTrainingSlide = ({ count, trainer, onNextSlide }: Section<'digitalTrainings'>) => (
  <Panel color={sectionColors.digitalTrainings} onNextSlide={onNextSlide}>
    <GenericCount
      iconElement={<ColorfulSvg.HorseBackRiding style={styles.icon} />}
      upperText={t('YearlySummary.DIGITAL_TRAININGS.YOU_DID')}
      count={count}
      lowerText={t('YearlySummary.DIGITAL_TRAININGS.TRAININGS', { count })}
    />
    <Gap />
    <Avatar avatar={trainer.photos?.photo256x256} avatarImageStyle={styles.trainer} />
    <Text style={[styles.text, styles.below]}>{t('YearlySummary.DIGITAL_TRAININGS.FAVOURITE_TRAINER')}</Text>
    <Text style={styles.text}>{trainer.name}</Text>
    <Gap shares={2} />
  </Panel>
);

type HorseProps = Advance & { horseName: string; horsePhoto?: string | null; eventsCount: number };

export const HorseSlide = ({ horseName, horsePhoto, eventsCount, onNextSlide }: HorseProps) => {
  const riderPhoto = useAppSelector(getUserPhotoAltSizes)?.photo256x256;
  const { RIDER_PLACEHOLDER, HORSE_PLACEHOLDER, INTERSECTION_ICON } = YearlySummaryImages;
  return (
    <Panel color={sectionColors.topHorse} onNextSlide={onNextSlide}>
      <GenericCount
        iconElement={<ColorfulSvg.HorseBackRiding style={styles.icon} />}
        upperText={t('YearlySummary.HORSE.YOU_AND_HORSE', { horseName })}
        count={eventsCount}
        lowerText={t('YearlySummary.HORSE.RIDES_TOGETHER', { count: eventsCount })}
      />
      <Gap />
      <Text style={styles.text}>{t('YearlySummary.HORSE.GREAT_TEAM')}</Text>
      <View style={[styles.pair, styles.below]}>
        <WebImage
          imageUrl={riderPhoto ?? ''}
          fallbackImage={RIDER_PLACEHOLDER}
          style={[styles.portrait, styles.left]}
        />
        <WebImage
          imageUrl={horsePhoto ?? ''}
          fallbackImage={HORSE_PLACEHOLDER}
          style={[styles.portrait, styles.right]}
        />
        <CachedImage source={INTERSECTION_ICON} style={styles.intersection} />
      </View>
      <Text style={styles.text}>{t('YearlySummary.HORSE.MESSAGE', { horseName })}</Text>
      <Gap shares={2} />
    </Panel>
  );
};

type EventsProps = Advance & { plannedCount: number; loggedCount: number };

export const HorseEventsSlide = ({ plannedCount, loggedCount, onNextSlide }: EventsProps) => {
  const count = Math.max(loggedCount, plannedCount);
  return (
    <Panel color={sectionColors.eventsRanking} onNextSlide={onNextSlide}>
      <GenericCount
        iconElement={<ColorfulSvg.SigningDocument style={styles.icon} />}
        upperText={t(`YearlySummary.HORSE_EVENTS.${loggedCount >= plannedCount ? 'LOGGED' : 'PLANNED'}`)}
        count={count}
        lowerText={t('YearlySummary.HORSE_EVENTS.ACTIVITIES', { count })}
      />
      <Gap shares={2} />
      <Text style={[styles.text, { fontSize: font.xLarge }]}>{t('YearlySummary.HORSE_EVENTS.MESSAGE')}</Text>
      <Gap />
    </Panel>
  );
};

export const GpsSlide = ({
  year,
  totalDistanceKm,
  longestDistanceKm,
  fastestSpeedKph,
  onNextSlide,
}: Section<'gps'> & { year: number }) => (
  <Panel color={sectionColors.gps} onNextSlide={onNextSlide}>
    <GenericCount
      iconElement={<ColorfulSvg.MapMarker style={styles.icon} />}
      upperText={t('YearlySummary.GPS.IN_TOTAL')}
      count={Math.round(totalDistanceKm * 10) / 10}
      lowerText={t('YearlySummary.GPS.KM_RIDDEN')}
    />
    <Gap />
    <RecordLine>
      {t('YearlySummary.GPS.LONGEST', { distance: unbroken(formatDistanceKm(longestDistanceKm)) })}
    </RecordLine>
    <RecordLine>{t('YearlySummary.GPS.FASTEST', { speed: unbroken(formatSpeedKph(fastestSpeedKph)) })}</RecordLine>
    <Gap />
    <Text style={[styles.text, { fontSize: font.large }]}>{t('YearlySummary.GPS.MESSAGE', { year: year + 1 })}</Text>
    <Gap />
  </Panel>
);

const Panel = ({ color, onNextSlide, children }: PropsWithChildren<Advance & { color: string }>) => (
  <GenericSlide color={color} onNextPress={onNextSlide}>
    <ShrinkToFit>{children}</ShrinkToFit>
  </GenericSlide>
);

const Gap = ({ shares = 1 }: { shares?: number }) => <View style={[styles.gap, { flexGrow: shares }]} />;

const RecordLine = ({ children }: { children: string }) => (
  <FormattedText style={[styles.text, styles.record]} strongStyle={styles.strong}>
    {children}
  </FormattedText>
);

const styles = StyleSheet.create({
  icon: { width: 40, height: 40, marginBottom: 8, color: colors.white },
  gap: { minHeight: scaledSize(16) },
  text: {
    marginHorizontal: scaledSize(30),
    fontFamily: font.REGULAR,
    fontSize: scaledSize(22),
    color: colors.white,
    textAlign: 'center',
  },
  below: { marginTop: scaledSize(16) },
  record: { marginVertical: 4, fontSize: Math.min(font.semiXXLarge, scaledSize(font.semiXXLarge)) },
  strong: { fontFamily: font.BOLD },
  trainer: { width: scaledSize(150), height: scaledSize(150), borderRadius: scaledSize(75) },
  pair: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 275,
    height: 150,
    marginBottom: 20,
  },
  portrait: { position: 'absolute', width: 150, height: 150, borderRadius: 75 },
  left: { left: 0 },
  right: { right: 0 },
  intersection: { width: 25, height: 83 },
});
