import { mdiCheckBold } from '@mdi/js';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { colors } from '@/core/theme';

type Props = {
  marked: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Added only while marked. */
  markedContainerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
};

/** Shows a state only: it stands inside a row that takes the press. */
export const SvgIconCheckBox = ({ marked, containerStyle, markedContainerStyle, iconStyle }: Props) => (
  <View style={[styles.circle, containerStyle, marked && styles.marked, marked && markedContainerStyle]}>
    {marked && <Icon path={mdiCheckBold} size={10} style={[styles.check, iconStyle]} />}
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.tovanikGreen,
    borderRadius: 8,
  },
  check: { color: colors.white },
  marked: { backgroundColor: colors.tovanikGreen },
});
