import { StyleSheet, View } from 'react-native';
import { horsePlaceholderImage } from '@/components/icons/pictures';
import { CachedImage } from '@/platform/cached-image';
import { AvatarImage, type AvatarImageProps } from './AvatarImage';

export const HorseAvatarImage = ({ size = 54, ...props }: AvatarImageProps) => (
  <AvatarImage
    {...props}
    size={size}
    placeholder={
      <View style={[styles.round, { width: size, height: size, borderRadius: size / 2 }, props.style]}>
        <CachedImage source={horsePlaceholderImage} style={styles.picture} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  round: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
