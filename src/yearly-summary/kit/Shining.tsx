import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';

const { ShineBottomLeft } = ColorfulSvg.Scribbles;

/** Rays on both sides of its content. */
export const Shining = ({ size, color, children }: PropsWithChildren<{ size: number; color: string }>) => {
  const rays = <ShineBottomLeft width={size} height={size} stroke={color} />;
  return (
    <View style={styles.row}>
      <View style={styles.left}>{rays}</View>
      {children}
      <View style={styles.right}>{rays}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  left: { transform: [{ scaleY: -1 }, { rotate: '45deg' }] },
  right: { transform: [{ rotate: '225deg' }] },
});
