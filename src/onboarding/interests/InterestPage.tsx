import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SyncSafeAreaView } from '@/components/layout';
import { colors } from '@/core/theme';
import { HorseShoeHeader } from '../frame/HorseShoeHeader';
import { OnboardingTitle } from '../frame/OnboardingTitle';

type Props = { title: string; onClose: () => void; footer: ReactNode; children: ReactNode };

/** Fills the screen; where a small one can't hold it all, its content scrolls between the header and the footer. */
export const InterestPage = ({ title, onClose, footer, children }: Props) => (
  <SyncSafeAreaView edges={['top', 'bottom']} style={styles.screen}>
    <HorseShoeHeader onCancel={onClose} />
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      <OnboardingTitle text={title} />
      {children}
    </ScrollView>
    {footer}
  </SyncSafeAreaView>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.mintGreen },
  content: { flexGrow: 1 },
});
