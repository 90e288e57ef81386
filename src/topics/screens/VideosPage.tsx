import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { ServerErrorText } from '@/components/screen-states/ServerErrorText';
import { colors } from '@/core/theme';

export type LoadState = { isLoading: boolean; hasFailed: boolean };

export const VideosPage = ({ isLoading, hasFailed, children }: LoadState & { children: ReactNode }) => {
  if (isLoading) return <LoadingScreen size="large" />;
  return <View style={styles.page}>{hasFailed ? <ServerErrorText /> : children}</View>;
};

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', backgroundColor: colors.white } });
