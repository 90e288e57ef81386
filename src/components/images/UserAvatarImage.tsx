import { View } from 'react-native';
import { RiderPlaceholder } from '@/components/icons/RiderPlaceholder';
import { AvatarImage, type AvatarImageProps } from './AvatarImage';

export const UserAvatarImage = ({ size = 54, ...props }: AvatarImageProps) => (
  <AvatarImage
    {...props}
    size={size}
    placeholder={
      <View style={[{ width: size, height: size }, props.style]}>
        <RiderPlaceholder width="100%" height="100%" />
      </View>
    }
  />
);
