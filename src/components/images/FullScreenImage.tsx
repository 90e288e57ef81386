import { mdiClose } from '@mdi/js';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { Modal } from '@/platform/modal-host';
import { StatusBar } from '@/platform/status-bar';
import { ZoomViewer } from './ZoomViewer';

type Props = {
  imageURL: string;
  /** Every way of closing; the owner takes the element away. */
  onRequestClose: () => void;
};

const SWIPE_DOWN_THRESHOLD = 160;

export const FullScreenImage = ({ imageURL, onRequestClose }: Props) => (
  <Modal onRequestClose={onRequestClose}>
    <StatusBar barStyle="light-content" backgroundColor={colors.black} />
    <View style={[StyleSheet.absoluteFill, styles.ground]}>
      <ZoomViewer onCancel={onRequestClose} onSwipeDown={onRequestClose} swipeDownThreshold={SWIPE_DOWN_THRESHOLD}>
        <ActivityIndicator size="small" color={colors.white} style={StyleSheet.absoluteFill} />
        <View style={styles.spareDetail}>
          <CachedImage source={{ uri: imageURL }} resizeMode="contain" style={StyleSheet.absoluteFill} />
        </View>
      </ZoomViewer>
      <IconButton
        path={mdiClose}
        color={colors.white}
        accessibilityLabel={t('General.CLOSE')}
        activeOpacity={0.93}
        onPress={onRequestClose}
        style={styles.close}
      />
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.black },
  // Phones keep only as many pixels as the picture's own frame holds, so it is twice the window's and drawn at half size:
  // there is more to see when it is enlarged.
  spareDetail: {
    position: 'absolute',
    top: '-50%',
    right: '-50%',
    bottom: '-50%',
    left: '-50%',
    transform: [{ scale: 0.5 }],
  },
  // The cross itself stands 48 below the top and 32 from the right edge; the finger's area reaches 10 beyond it.
  close: { position: 'absolute', top: 38, right: 22 },
});
