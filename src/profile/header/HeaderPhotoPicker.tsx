import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons';
import { photoIcon } from '@/components/icons';
import { type PickedImage, usePhotoSheet } from '@/components/photos/usePhotoSheet';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';

type Props = { photo: { uri: string }; onSelect: (picture: PickedImage) => void; style?: StyleProp<ViewStyle> };

export const HeaderPhotoPicker = ({ photo, onSelect, style }: Props) => {
  const { open, sheet } = usePhotoSheet(onSelect);
  return (
    <>
      <Touchable onPress={open} accessibilityLabel={t('Profile.SELECT_COVER')} style={[styles.frame, style]}>
        <CachedImage source={{ uri: photo.uri }} style={StyleSheet.absoluteFill} />
        <View style={styles.shade}>
          <CachedImage source={photoIcon} />
        </View>
      </Touchable>
      {sheet}
    </>
  );
};

const SIZE = 50;

const styles = StyleSheet.create({
  frame: {
    width: SIZE,
    height: SIZE,
    overflow: 'hidden',
    borderWidth: 4,
    borderColor: colors.white,
    borderRadius: SIZE / 2,
  },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(13,26,24,0.4)',
  },
});
