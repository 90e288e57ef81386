/*
 * Shows a horse's photo in a round frame, or a placeholder if the address is null, missing or
 * empty. Pressing it opens the photo sheet, and the picked image goes to `onSelect`. The component
 * keeps no copy of it, so the frame changes only when the owner passes a new `photo`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { horsePlaceholderImage, photoIcon } from '@/components/icons/pictures';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { type PickedImage, usePhotoSheet } from './usePhotoSheet';

type Props = {
  /** The picture's address. */
  photo?: string | null;
  onSelect: (photo: PickedImage) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const HorsePhotoPicker = ({ photo, onSelect, disabled = false, style }: Props) => {
  // The sheet is rendered next to the touchable, not in it: the frame clips its content, and
  // presses in the sheet shouldn't count as presses on the frame.
  const { open, sheet } = usePhotoSheet(onSelect);
  return (
    <>
      <Touchable
        onPress={open}
        disabled={disabled}
        aria-label={t('General.SELECT_PHOTO')}
        style={[styles.frame, style]}
      >
        <CachedImage
          source={photo ? { uri: photo, cache: 'web' } : horsePlaceholderImage}
          style={[StyleSheet.absoluteFill, styles.picture]}
        />
        <View style={styles.badge}>
          <CachedImage source={photoIcon} style={styles.camera} />
        </View>
      </Touchable>
      {sheet}
    </>
  );
};

/**
 * Half of it, 55, is the radius that makes the frame a circle. A caller whose `style` changes the
 * size has to pass a matching radius.
 */
const SIZE = 110;

const styles = StyleSheet.create({
  frame: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: colors.tovanikGreen,
    borderRadius: SIZE / 2,
  },
  picture: { width: '100%', height: '100%' },
  badge: { pointerEvents: 'none' },
  camera: { width: 28, height: 28 },
});
