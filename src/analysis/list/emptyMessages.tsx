import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { space, text } from '@/components/design';
import { TrackingMode } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { useAnalysisCreator } from '../useAnalysisCreator';

export const EmptyMessage = ({ children }: { children: ReactNode }) => <Text style={styles.message}>{children}</Text>;

export const NoAnalysesMessage = () => <EmptyMessage>{t('Marnfeld.LIST.NO_ANALYSES_MESSAGE')}</EmptyMessage>;

const part = (letter: 'A' | 'B' | 'C' | 'D') => t(`Marnfeld.LIST.NO_ANALYSES_TRAINER_MESSAGE.PART_${letter}`);

export const NoAnalysesTrainerMessage = () => {
  const { createAnalysis } = useAnalysisCreator();
  return (
    <EmptyMessage>
      {part('A')}
      <Text accessibilityRole="link" onPress={NavigationShortcuts.marnfeld.myProgressOrStudents} style={styles.link}>
        {part('B')}
      </Text>
      {part('C')}
      <Text
        accessibilityRole="link"
        onPress={() => createAnalysis({ trackingMode: TrackingMode.RIDER })}
        style={styles.link}
      >
        {part('D')}
      </Text>
    </EmptyMessage>
  );
};

const styles = StyleSheet.create({
  message: {
    ...text.body,
    paddingHorizontal: space.xxLarge,
    paddingVertical: 2 * space.xLarge,
    color: colors.velor.bodyText,
    textAlign: 'center',
  },
  link: { fontFamily: font.BOLD, color: colors.richBlack, textDecorationLine: 'underline' },
});
