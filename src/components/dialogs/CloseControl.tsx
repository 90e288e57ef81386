import { mdiClose } from '@mdi/js';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { t } from '@/core/i18n/first';
import { colors } from '@/core/theme';

type Props = { onPress?: () => void; style?: StyleProp<ViewStyle> };

/** The strip across the top of a dialog with the cross at its end. */
export const CloseControl = ({ onPress, style }: Props) => (
  <View style={[styles.strip, style]}>
    <IconButton
      path={mdiClose}
      size={ICON_SIZE}
      color={colors.slateGray}
      accessibilityLabel={t('General.CLOSE')}
      onPress={onPress}
      style={styles.button}
    />
  </View>
);

const ICON_SIZE = 22;

const styles = StyleSheet.create({
  strip: { alignSelf: 'stretch', height: ICON_SIZE, alignItems: 'flex-end' },
  // The finger's area reaches beyond the strip: the icon itself stands 5 up and 5 to the right of its corner.
  button: { marginTop: -16, marginRight: -16 },
});
