import { mdiClose } from '@mdi/js';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { spokenField } from '@/components/spokenField';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

type Props = {
  /** The field's name, for screen readers. */
  field?: string;
  onPress: () => void;
};

/** The small cross that empties a field of one line. */
export const ClearCross = ({ field, onPress }: Props) => (
  <Touchable
    onPress={onPress}
    hitSlop={12}
    accessibilityLabel={spokenField(t('Marnfeld.RESULT.COMPARE.OVERLAY.CLEAR'), field)}
    style={styles.cross}
  >
    {/* The strokes fill three fifths of the icon. */}
    <Icon path={mdiClose} size={20} color={colors.slateGray} style={styles.icon} />
  </Touchable>
);

const styles = StyleSheet.create({
  cross: {
    position: 'absolute',
    right: 2,
    bottom: 14,
    width: 12,
    height: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { flexShrink: 0 },
});
