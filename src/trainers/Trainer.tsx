import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import type { TrainerRecord } from '@/core/api';
import { FavouriteToast } from '@/favourites/FavouriteToast';
import { useFavourite } from '@/favourites/useFavourite';
import { ChatRoomButton } from '@/profile/ChatRoomButton';
import { ProfileError, useProfileError } from '@/profile/ProfileError';
import { ProfileHeader } from '@/profile/ProfileHeader';
import { ProfileScrollView } from '@/profile/ProfileScrollView';
import { trainerProfileStyles } from '@/profile/trainerProfileStyles';
import { useAppSelector } from '@/state/hooks';
import { getFullProfile } from '@/state/profile';
import { PriceCard } from './profile/PriceCard';
import { ProfileMaterials } from './profile/ProfileMaterials';
import { ShareProfileButton } from './profile/ShareProfileButton';
import { shareOwnTrainerProfile } from './profile/shareTrainerProfile';
import { Competences, ContactCard, LocationCard, NameCard, SummaryCard } from './profile/TrainerCards';
import { ViewCard } from './profile/ViewCard';

/** Another trainer's profile, or without one the signed-in trainer's own. */
export const Trainer = ({ otherTrainerProfile }: { otherTrainerProfile?: TrainerRecord }) => {
  const ownProfile = useAppSelector(getFullProfile);
  const error = useProfileError();
  const trainer = otherTrainerProfile ?? ownProfile;
  const isViewMode = otherTrainerProfile !== undefined;

  if (error) return <ProfileError text={error} showHeader />;
  if (!trainer) return <LoadingScreen />;
  return (
    <View style={trainerProfileStyles.screen}>
      <ProfileScrollView>
        <TrainerHeader trainer={trainer} isViewMode={isViewMode} />
        <View style={trainerProfileStyles.cards}>
          {isViewMode ? (
            <ViewCard trainer={trainer} />
          ) : (
            <>
              <OwnButtons trainer={trainer} />
              <NameCard trainer={trainer} />
            </>
          )}
          <LocationCard trainer={trainer} />
          <Competences trainer={trainer} />
          <SummaryCard trainer={trainer} />
          <PriceCard trainer={trainer} />
          <ContactCard trainer={trainer} />
          <ProfileMaterials trainerId={trainer.id} />
        </View>
      </ProfileScrollView>
      <FavouriteToast />
    </View>
  );
};

const TrainerHeader = ({ trainer, isViewMode }: { trainer: TrainerRecord; isViewMode: boolean }) => {
  const navigation = useNavigation();
  const { isFavourite, toggle } = useFavourite(trainer.id);
  return (
    <ProfileHeader
      isTrainerProfile
      isViewMode={isViewMode}
      showBackButton
      avatarImageSource={trainer.photo ? { uri: trainer.photo } : null}
      coverImageSource={trainer.headerPhoto ? { uri: trainer.headerPhoto } : null}
      languages={trainer.languages}
      reviewRating={trainer.trainerReviewsData?.trainerAverageReviewRating}
      currentStudentsOnly={trainer.currentStudentsOnly}
      isFavourite={isFavourite}
      onFavouriteChange={toggle}
      onEditProfile={() => navigation.navigate('EditTrainerProfile')}
      onOpenSettings={() => navigation.navigate('TrainerProfileSettings')}
    />
  );
};

const OwnButtons = ({ trainer }: { trainer: TrainerRecord }) => (
  <View style={trainerProfileStyles.buttonRow}>
    <ChatRoomButton style={trainerProfileStyles.trainerChatRoomBtn} />
    <ShareProfileButton onPress={() => shareOwnTrainerProfile(trainer.trainerProfileWebUrl, trainer.id)} />
  </View>
);
