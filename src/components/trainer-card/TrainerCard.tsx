/*
 * Presents one trainer in a list: picture, rating, name, likes, skills, place and price. Pressing
 * the card or the name opens the profile, while the heart and the star handle their own presses.
 * Favourites are decided outside and come in as props; likes come from the store through
 * LikeCounter. The record itself goes along to the profile screen.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { UserAvatarImage } from '@/components/images/UserAvatarImage';
import { Card } from '@/components/layout/Card';
import { LanguagesCard } from '@/components/pickers/LanguagesCard';
import { type TrainerRecord, TrainerViewContext } from '@/core/api';
import { UserRole } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { attribution } from '@/platform/attribution';
import { FavouriteButton } from './FavouriteButton';
import { LikeCounter } from './LikeCounter';
import { TrainerSkills } from './TrainerSkills';
import { TrainerTerms } from './TrainerTerms';

type Props = {
  trainer: TrainerRecord;
  isFavouriteTrainer: boolean;
  /** Who looks at the card. */
  userType?: UserRole;
  /** The name of the screen that shows it. */
  screen?: string;
  /** Country and district, in the reader's language. */
  location: string;
  /**
   * Should keep its identity between renders, as should trainer: memo compares the props
   * shallowly, and a new function each time would redraw the card.
   */
  onFavouritePress: () => void;
};

export const TrainerCard = memo(function TrainerCard({
  trainer,
  isFavouriteTrainer,
  userType,
  screen,
  location,
  onFavouritePress,
}: Props) {
  const { id, name, photoAltSizes, trainerReviewsData, languages } = trainer;
  // Missing reviews and a rating of 0 both leave the badge out. The double negation where it is
  // drawn matters, since a bare 0 would otherwise be rendered outside a Text.
  const rating = trainerReviewsData?.trainerAverageReviewRating;
  const navigation = useNavigation();

  // Shared by the card and the name inside it. A press on the name is handled by the inner button
  // alone, so it logs and navigates once. The event is logged for the screen named 'Trainer' only.
  const view = () => {
    if (screen === 'Trainer') attribution.logEvent('feed_trainers_and_experts_view', { trainerId: id });
    navigation.navigate('ViewTrainer', { profile: trainer, context: TrainerViewContext.SEARCH });
  };

  return (
    // The name is the button for screen readers: a button around the card would hide the two others from them.
    <Touchable accessible={false} focusable={false} accessibilityRole="none" onPress={view} style={styles.area}>
      <Card style={styles.card}>
        <UserAvatarImage photo={photoAltSizes} size={AVATAR_SIZE} style={styles.avatar} />
        {!!rating && (
          <View style={styles.rating}>
            <Text style={styles.ratingText}>{rating}</Text>
          </View>
        )}
        <View style={styles.heading}>
          <Touchable onPress={view} style={styles.nameArea}>
            <Text style={styles.name}>{name}</Text>
          </Touchable>
          {/* It asks for a missing count only when it is built, and a list may hand this card another trainer. */}
          <LikeCounter key={id} userId={id} style={styles.likes} />
        </View>
        {languages && <LanguagesCard languages={languages} />}
        <TrainerSkills trainer={trainer} />
        <TrainerTerms trainer={trainer} location={location} />
        {userType === UserRole.RIDER && (
          <FavouriteButton selected={isFavouriteTrainer} onPress={onFavouritePress} style={styles.star} />
        )}
      </Card>
    </Touchable>
  );
});

/**
 * The avatar is moved up by half of this, 36, and the outer area is padded by the same 36, so it
 * sticks out of the card without covering what is above. The other 36 lie within the card's top
 * padding of 55. Change the size and that padding, as well as the badge's top of 22, need another
 * look.
 */
const AVATAR_SIZE = 72;

const styles = StyleSheet.create({
  area: { paddingTop: AVATAR_SIZE / 2 },
  card: {
    alignItems: 'center',
    gap: space.medium,
    paddingTop: 55,
    paddingBottom: space.large,
    paddingHorizontal: space.large,
    borderRadius: 4,
    backgroundColor: colors.mintGreen,
  },
  avatar: { position: 'absolute', top: -AVATAR_SIZE / 2, alignSelf: 'center' },
  rating: {
    position: 'absolute',
    top: 22,
    width: 40,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    borderRadius: 10,
    backgroundColor: colors.deepGreen,
  },
  ratingText: { fontFamily: font.BOLD, fontSize: font.xSmall, lineHeight: 16, color: colors.white },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.small, maxWidth: '100%' },
  nameArea: { flexShrink: 1 },
  name: { ...text.subtitle, textAlign: 'center' },
  likes: { backgroundColor: colors.mintGreen },
  star: { position: 'absolute', top: 16, right: 16 },
});
