import { StyleSheet, View } from 'react-native';
import { radius } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { colors } from '@/core/theme';

/** Stands where the other rows have their horse's photo. */
export const AddHorsePicture = ({ size }: { size: number }) => (
  <View style={[styles.circle, { width: size, height: size }]}>
    <ColorfulSvg.Horse width={size * 0.56} height={size * 0.56} style={styles.horse} />
  </View>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colors.tovanikGreen,
    borderRadius: radius.pill,
    backgroundColor: colors.bgGreen,
  },
  horse: { color: colors.tovanikGreen },
});
