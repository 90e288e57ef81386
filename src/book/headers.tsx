import { StyleSheet, View } from 'react-native';
import { Header, ShouldDrawStatusBarProvider } from '@/components/header';
import { type TextKey, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { HeaderOptions } from '@/navigator/route';
import { ProgressBar, type Stage } from './progress/ProgressBar';

const HeaderWithProgress = ({ title, stageData }: { title: string; stageData?: Stage[] }) => (
  <View style={styles.header}>
    <ShouldDrawStatusBarProvider>
      <Header title={title} backArrow />
    </ShouldDrawStatusBarProvider>
    <View style={styles.band}>
      <ProgressBar stageData={stageData} />
    </View>
  </View>
);

const stagesAt = (present: number) =>
  [1, 2, 3, 4].map((number): Stage => {
    if (number < present) return { type: 'done' };
    return { type: number === present ? 'done' : 'step', number };
  });

const stepHeader = (title: TextKey, stageData?: Stage[]): HeaderOptions => ({
  headerShown: true,
  header: () => <HeaderWithProgress title={t(title)} stageData={stageData} />,
});

export const bookTypeNavigationOptions = stepHeader('Book.BOOK_TYPE');
export const bookDurationNavigationOptions = stepHeader('Book.BOOK_DURATION', stagesAt(2));
export const bookCalendarNavigationOptions = stepHeader('Book.BOOK_DATE', stagesAt(3));
export const bookConfirmNavigationOptions = stepHeader('Book.BOOK_CONFIRM', stagesAt(4));

const styles = StyleSheet.create({
  // The circles reach over the screen below.
  header: { zIndex: 1 },
  band: { height: 10, backgroundColor: colors.deepGreen },
});
