/*
 * Shows a rider's picture in a round frame with a camera icon over it and an error message below.
 * Pressing the frame opens the photo sheet. A picked image is first logged as an event and then
 * given to the owner, who has to pass it back as `photo` to make it appear.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { photoIcon } from '@/components/icons/pictures';
import { RiderPlaceholder } from '@/components/icons/RiderPlaceholder';
import { FieldError } from '@/components/inputs/FieldError';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { attribution } from '@/platform/attribution';
import { CachedImage } from '@/platform/cached-image';
import { type PickedImage, usePhotoSheet } from './usePhotoSheet';

type Props = {
  /**
   * Null or missing shows the placeholder. Any object counts as a photo, even one whose `uri` is
   * empty.
   */
  photo?: { uri: string } | null;
  onPhotoChange: (photo: PickedImage) => void;
  /** The key of the message under the picture. */
  error?: string | null;
  /**
   * Comes after the built-in margin and centring, so it can override both.
   */
  errorStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

export const PhotoPicker = ({ photo, onPhotoChange, error, errorStyle, style }: Props) => {
  const { open, sheet } = usePhotoSheet((picked) => {
    // Logged for each picked photo, also when it replaces an earlier one, and before the owner has
    // done anything with it.
    attribution.logEvent('added_profile_image');
    onPhotoChange(picked);
  });
  return (
    <View style={[styles.column, style]}>
      <Touchable onPress={open} aria-label={t('General.SELECT_PHOTO')} style={styles.frame}>
        {photo ? (
          <CachedImage source={{ uri: photo.uri }} style={StyleSheet.absoluteFill} />
        ) : (
          <RiderPlaceholder width="100%" height="100%" />
        )}
        <View style={styles.shade}>
          <CachedImage source={photoIcon} style={styles.badge} />
        </View>
      </Touchable>
      <FieldError error={error} style={[styles.error, errorStyle]} />
      {sheet}
    </View>
  );
};

/**
 * The frame's radius is derived from it: 120 gives 60 and thus a circle. The picture and the shade
 * are cut to that shape by the frame's hidden overflow.
 */
const SIZE = 120;

/**
 * The shade covers the whole picture at an opacity of 0.4, which keeps the icon in its centre
 * visible on a bright photo. It lies inside the touchable, so a press on it still opens the sheet.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  frame: {
    width: SIZE,
    height: SIZE,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: SIZE / 2,
  },
  shade: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(13,26,24,0.4)',
  },
  badge: { width: 28, height: 28 },
  error: { marginTop: 8, textAlign: 'center' },
});
