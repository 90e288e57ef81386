import { mdiStar } from '@mdi/js';
import { memo, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { RiderPlaceholder } from '@/components/icons/RiderPlaceholder';
import { IsValidUrl } from '@/core/format';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';

type Props = {
  /** The picture's address. */
  avatar?: string | false | null;
  name?: string;
  onPress?: () => void;
  starFavorite?: boolean;
  style?: StyleProp<ViewStyle>;
  avatarImageStyle?: StyleProp<ImageStyle>;
};

export const Avatar = memo(function Avatar({ avatar, name, onPress, starFavorite, style, avatarImageStyle }: Props) {
  const content = (
    <>
      <View>
        <Picture avatar={avatar} avatarImageStyle={avatarImageStyle} />
        {starFavorite && <FavouriteBadge />}
      </View>
      {!!name && (
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      )}
    </>
  );
  if (!onPress) return <View style={[styles.column, style]}>{content}</View>;
  return (
    <Touchable onPress={onPress} accessibilityLabel={name} style={[styles.column, style]}>
      {content}
    </Touchable>
  );
});

const Picture = ({ avatar, avatarImageStyle }: Pick<Props, 'avatar' | 'avatarImageStyle'>) => {
  const [failed, setFailed] = useState<Props['avatar']>();
  if (avatar && avatar !== failed && IsValidUrl(avatar)) {
    return (
      <CachedImage
        key={avatar}
        source={{ uri: avatar, cache: 'web' }}
        onError={() => setFailed(avatar)}
        style={[styles.picture, avatarImageStyle]}
      />
    );
  }
  return (
    <View style={[styles.picture, avatarImageStyle]}>
      <RiderPlaceholder width="100%" height="100%" />
    </View>
  );
};

const FavouriteBadge = () => (
  <View style={styles.badge}>
    <Icon path={mdiStar} size={11} color={colors.white} />
  </View>
);

const PICTURE_SIZE = 54;
const BADGE_SIZE = 17;

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: PICTURE_SIZE / 2, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: 38,
    left: 38,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.softOrange,
  },
  name: {
    width: 72,
    marginTop: 6,
    textAlign: 'center',
    fontFamily: font.BOLD,
    fontSize: font.small,
    color: colors.richBlack,
  },
});
