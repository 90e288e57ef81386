import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/buttons';
import { StatusBarReservedArea, withShouldDrawStatusBarProvider } from '@/components/header';
import { ColorfulSvg } from '@/components/icons';
import { PhotoPicker, type PickedImage } from '@/components/photos';
import { ProfileLanguages } from '@/components/pickers/ProfileLanguages';
import { colors } from '@/core/theme';
import { AppHeader } from '@/navigator/banner';
import { AccountReminderHeader } from './header/AccountReminderHeader';
import { CoverBackgroundImage } from './header/CoverBackgroundImage';
import { BAR_HEIGHT, EditorBar, OwnerButtons } from './header/HeaderButtons';
import { HeaderPhotoPicker } from './header/HeaderPhotoPicker';
import { PhoneNumberBanner } from './header/PhoneNumberBanner';
import { FavouriteMarks, ProfileAvatar, RatingBadge } from './header/ProfileAvatar';
import { riderHeader, trainerHeader } from './profileImages';

type Props = {
  isTrainerProfile?: boolean;
  avatarImageSource?: { uri: string } | null;
  coverImageSource?: { uri: string } | null;
  showBackButton?: boolean;
  /** Somebody else's profile. */
  isViewMode?: boolean;
  isEditMode?: boolean;
  onEditProfile?: () => void;
  onOpenSettings?: () => void;
  onAvatarImageChange?: (picture: PickedImage) => void;
  onCoverImageChange?: (picture: PickedImage) => void;
  onSaveProfile?: () => void;
  languages?: readonly number[] | null;
  reviewRating?: number | null;
  currentStudentsOnly?: boolean;
  isFavourite?: boolean;
  onFavouriteChange?: () => void;
};

export const ProfileHeader = withShouldDrawStatusBarProvider((props: Props) => {
  const { isTrainerProfile = false, isViewMode = false, isEditMode = false, showBackButton = false } = props;
  const isOwnProfile = !isViewMode && !isEditMode;
  const fallbackCover = isTrainerProfile ? trainerHeader : riderHeader;
  return (
    <View>
      <StatusBarReservedArea isDarkStatusBar />
      <AccountReminderHeader />
      <PhoneNumberBanner />
      {isOwnProfile && <AppHeader />}
      <View style={styles.body}>
        <CoverBackgroundImage image={props.coverImageSource} fallbackImage={fallbackCover} style={styles.cover} />
        {isEditMode ? (
          <EditorBar onSave={props.onSaveProfile} />
        ) : (
          <>
            {showBackButton && <BackButton style={styles.back} />}
            <View style={styles.logo}>
              <ColorfulSvg.TovanikLogo width={100} height={80} fill={colors.white} />
            </View>
          </>
        )}
        {isOwnProfile && (
          <OwnerButtons hasSettings={isTrainerProfile} onEdit={props.onEditProfile} onSettings={props.onOpenSettings} />
        )}
        {isTrainerProfile && (
          <ProfileLanguages
            languages={props.languages}
            style={showBackButton ? styles.languagesUnderButton : styles.languages}
          />
        )}
        <View style={styles.avatarRow}>
          {isEditMode ? (
            <>
              <PhotoPicker
                photo={props.avatarImageSource}
                onPhotoChange={(picture) => props.onAvatarImageChange?.(picture)}
              />
              <HeaderPhotoPicker
                photo={props.coverImageSource ?? fallbackCover}
                onSelect={(picture) => props.onCoverImageChange?.(picture)}
                style={styles.coverPicker}
              />
            </>
          ) : (
            <>
              <ProfileAvatar uri={props.avatarImageSource?.uri} />
              {!!props.reviewRating && <RatingBadge rating={props.reviewRating} />}
            </>
          )}
          {isViewMode && isTrainerProfile && (
            <FavouriteMarks
              isFavourite={props.isFavourite ?? false}
              isUnavailable={props.currentStudentsOnly ?? false}
              onFavouriteChange={() => props.onFavouriteChange?.()}
            />
          )}
        </View>
      </View>
    </View>
  );
});

const LANGUAGES_TOP = 22;

const styles = StyleSheet.create({
  body: { paddingTop: 80, paddingBottom: 10 },
  cover: { position: 'absolute', top: 0 },
  back: { top: 2 },
  logo: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    height: BAR_HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  languages: { top: LANGUAGES_TOP, zIndex: 1 },
  languagesUnderButton: { top: LANGUAGES_TOP + 28, zIndex: 1 },
  // As wide as the screen: Android gives no touches to what lies outside its parent.
  avatarRow: { alignItems: 'center' },
  coverPicker: { position: 'absolute', top: 20, right: '50%', marginRight: 76 },
});
