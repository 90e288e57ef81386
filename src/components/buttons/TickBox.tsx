import { mdiCheckBold } from '@mdi/js';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { colors } from '@/core/theme';

type Props = { ticked: boolean; color?: string; style?: StyleProp<ViewStyle> };

export const TickBox = ({ ticked, color, style }: Props) => (
  <View
    style={[
      styles.box,
      ticked && styles.ticked,
      color !== undefined && { borderColor: color },
      color !== undefined && ticked && { backgroundColor: color },
      style,
    ]}
  >
    {ticked && <Icon path={mdiCheckBold} size={16} color={colors.white} />}
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.steelGray,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  ticked: { borderColor: colors.tovanikGreen, backgroundColor: colors.tovanikGreen },
});
