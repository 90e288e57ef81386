import { StyleSheet } from 'react-native';
import { radius, space } from '@/components/design';

export const SIDE_MARGIN = space.large;

export const cardLook = StyleSheet.create({
  place: { marginTop: space.large, marginHorizontal: SIDE_MARGIN },
  rounded: { borderRadius: radius.card, overflow: 'hidden' },
});
