import { StyleSheet } from 'react-native';
import { space } from '@/components/design';

export const AVATAR_SIZE = 41;

export const sourceLook = StyleSheet.create({ inset: { paddingHorizontal: space.large } });
