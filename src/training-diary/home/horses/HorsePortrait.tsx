import { StyleSheet, View } from 'react-native';
import { radius } from '@/components/design';
import { HorseAvatarImage } from '@/components/images';
import type { Horse } from '@/core/api';

type Props = { horse: Horse; size: number; borderWidth: number; borderColor: string };

/** The ring lies around the photo: one that covered its edge would let a fringe of it through. */
export const HorsePortrait = ({ horse, size, borderWidth, borderColor }: Props) => (
  <View style={[styles.ring, { padding: borderWidth, backgroundColor: borderColor }]}>
    <HorseAvatarImage photo={horse.photoAltSizes} size={size - 2 * borderWidth} />
  </View>
);

const styles = StyleSheet.create({ ring: { borderRadius: radius.pill } });
