import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import type { Deviation } from '@/core/api/records/analyses';
import { t } from '@/core/i18n';
import { look } from '../look';
import { DeviationsList } from './DeviationsList';

const SCOPE = 'Marnfeld.ANALYSIS_RESULTS_SCREEN.SUMMARY';

export const AnalysisSummary = memo(({ deviations }: { deviations: readonly Deviation[] }) => {
  const hasDeviations = deviations.length > 0;
  return (
    <View style={[look.panel, styles.panel, hasDeviations && styles.withCards]}>
      <Text accessibilityRole="header" style={look.title}>
        {t(`${SCOPE}.TITLE`)}
      </Text>
      <Text style={look.subtitle}>{t(hasDeviations ? `${SCOPE}.SUB_TITLE` : `${SCOPE}.NO_DEVATIONS_SUB_TITLE`)}</Text>
      {hasDeviations && <DeviationsList deviations={deviations} style={styles.list} />}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { paddingHorizontal: space.medium },
  withCards: { paddingBottom: space.medium },
  list: { marginTop: space.large },
});
