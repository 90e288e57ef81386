import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius } from '@/components/design';
import { promiseDialog } from '@/components/dialogs';
import { FullScreenImageDialog } from '@/components/files/FullScreenImageDialog';
import { Avatar } from '@/components/images/Avatar';
import { FavouriteButton } from '@/components/trainer-card/FavouriteButton';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { useAppSelector } from '@/state/hooks';
import { isRider } from '@/state/profile';
import { iconUnavailable } from '../profileImages';

export const ProfileAvatar = ({ uri }: { uri?: string }) => (
  <Touchable
    disabled={!uri}
    onPress={() => uri && promiseDialog(FullScreenImageDialog, { imageUrl: uri })}
    accessibilityLabel={t('Profile.PHOTO')}
    activeOpacity={0.9}
    style={styles.frame}
  >
    <Avatar avatar={uri} avatarImageStyle={styles.picture} />
  </Touchable>
);

export const RatingBadge = ({ rating }: { rating: number }) => (
  <View accessible accessibilityLabel={`${t('Profile.AVERAGE_RATING')} ${rating}`} style={styles.badge}>
    <Text numberOfLines={1} style={styles.rating}>
      {rating}
    </Text>
  </View>
);

type MarksProps = { isFavourite: boolean; isUnavailable: boolean; onFavouriteChange: () => void };

/** Beside a trainer's picture, for riders only. */
export const FavouriteMarks = ({ isFavourite, isUnavailable, onFavouriteChange }: MarksProps) => {
  if (!useAppSelector(isRider)) return null;
  return (
    <View style={styles.marks}>
      <FavouriteButton selected={isFavourite} onPress={onFavouriteChange} />
      {isUnavailable && (
        <View style={styles.unavailable}>
          <CachedImage source={iconUnavailable} accessibilityLabel={t('Profile.NOT_AVAILABLE_HEADER')} />
        </View>
      )}
    </View>
  );
};

const SIZE = 120;
const BORDER = 4;
const MARK_SIZE = 37;

const styles = StyleSheet.create({
  frame: { borderWidth: BORDER, borderColor: colors.white, borderRadius: SIZE / 2, backgroundColor: colors.white },
  picture: { width: SIZE - 2 * BORDER, height: SIZE - 2 * BORDER, borderRadius: SIZE / 2 },
  badge: {
    position: 'absolute',
    bottom: -8,
    width: 50,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.deepGreen,
  },
  rating: { fontFamily: font.BOLD, fontSize: font.normal, color: colors.white },
  marks: {
    position: 'absolute',
    top: SIZE / 2,
    left: '50%',
    marginLeft: (SIZE - MARK_SIZE) / 2,
    flexDirection: 'row',
    gap: 10,
  },
  unavailable: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARK_SIZE / 2,
    backgroundColor: colors.white,
  },
});
