import { mdiClose } from '@mdi/js';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons';
import { FocusAwareStatusBar } from '@/components/header';
import { ColorfulSvg } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

export const HorseShoeHeader = ({ onCancel }: { onCancel: () => void }) => (
  <View style={styles.strip}>
    <FocusAwareStatusBar barStyle="dark-content" />
    <ColorfulSvg.Horseshoe style={styles.horseshoe} />
    <IconButton
      path={mdiClose}
      size={CLOSE_SIZE}
      color={colors.richBlack}
      accessibilityLabel={t('General.CLOSE')}
      onPress={onCancel}
      style={styles.close}
    />
  </View>
);

const CLOSE_SIZE = 25;
/** The finger's area around the cross. */
const REACH = 16;

const styles = StyleSheet.create({
  strip: { height: 40, marginHorizontal: 16, alignItems: 'center', zIndex: 1 },
  horseshoe: { marginTop: 10, width: 30, height: 30, color: colors.warmYellow },
  close: {
    position: 'absolute',
    // In one line with the horseshoe.
    top: 10 + (30 - CLOSE_SIZE) / 2 - REACH,
    right: -REACH,
    width: CLOSE_SIZE + 2 * REACH,
    height: CLOSE_SIZE + 2 * REACH,
  },
});
