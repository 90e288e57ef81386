import { dequal } from 'dequal';
import { memo } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { type HighlightProps, withOnboardingHighlighting } from '@/components/coach-marks/withOnboardingHighlighting';
import { radius, shadow, space, text } from '@/components/design';
import { UserAvatarImage } from '@/components/images/UserAvatarImage';
import { TitleWithViewAll } from '@/components/lists/TitleWithViewAll';
import { type TrainerRecord, TrainerViewContext } from '@/core/api';
import { getFirstName } from '@/core/format';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { attribution } from '@/platform/attribution';
import { useAppSelector } from '@/state/hooks';
import { getFavourites } from '@/state/trainers';
import { FavouritesNoTrainers } from './FavouritesNoTrainers';

const openAll = () => {
  attribution.logEvent('feed_favourite_trainers_view_all');
  NavigationService.navigate('FavouritesList');
};

const openTrainer = (trainer: TrainerRecord) => {
  attribution.logEvent('feed_view_trainer', { trainerId: trainer.id });
  NavigationShortcuts.common.viewTrainer(trainer, TrainerViewContext.FAVOURITE);
};

const Carousel = ({ highlightRef }: HighlightProps) => {
  // Each page of a trainer search makes the list anew.
  const favourites = useAppSelector(getFavourites, dequal);
  if (favourites.length === 0) return <FavouritesNoTrainers highlightRef={highlightRef} style={styles.empty} />;
  return (
    <View ref={highlightRef} collapsable={false} style={styles.section}>
      <TitleWithViewAll text={t('Feed.MY_FAVORITE_TRAINERS')} onViewAll={openAll} style={styles.title} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {favourites.map((trainer) => (
          <Item key={trainer.id} trainer={trainer} />
        ))}
      </ScrollView>
    </View>
  );
};

export const FavouritesCarousel = withOnboardingHighlighting({ padding: 5 })(Carousel);

const Item = memo(({ trainer }: { trainer: TrainerRecord }) => (
  <Touchable onPress={() => openTrainer(trainer)} style={styles.item}>
    <View style={styles.circle}>
      <UserAvatarImage photo={trainer.photoAltSizes} size={PORTRAIT} />
    </View>
    <Text numberOfLines={1} style={styles.name}>
      {getFirstName(trainer.name)}
    </Text>
  </Touchable>
));

const PORTRAIT = 72;
const RIM = 3;

const styles = StyleSheet.create({
  empty: { marginTop: space.xxLarge, marginBottom: space.small },
  section: { marginTop: space.large },
  title: { marginHorizontal: space.large },
  strip: { gap: space.medium, paddingTop: space.small, paddingHorizontal: space.large },
  item: { gap: space.small, width: PORTRAIT + 2 * RIM },
  circle: { ...shadow.card, padding: RIM, borderRadius: radius.pill, backgroundColor: colors.white },
  name: { ...text.label, color: colors.richBlack, textAlign: 'center' },
});
