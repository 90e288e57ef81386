import { mdiPlus } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { MarnfeldSpinnerBtn } from '@/components/marnfeld/MarnfeldSpinnerBtn';
import type { TrackingMode } from '@/core/api/records/analyses';
import { t } from '@/core/i18n';
import { useAnalysisCreator } from '../useAnalysisCreator';
import { progressLook } from './progressLook';

type Props = { trackingMode: TrackingMode; reason?: string };

/** Stands where there are too few analyses to compare. */
export const NewAnalysisPrompt = ({
  trackingMode,
  reason = t('Marnfeld.PROGRESS.SIMPLE_PLACEHOLDER.TITLE'),
}: Props) => {
  const { createAnalysis, isExecuting } = useAnalysisCreator();
  return (
    <View style={styles.prompt}>
      <Text style={progressLook.message}>{reason}</Text>
      <MarnfeldSpinnerBtn
        text={t('Marnfeld.LIST.TOP_TAB_NAVIGATION.NEW_ANALYSIS_BUTTON_LABEL')}
        icon={mdiPlus}
        iconSize={18}
        showSpinner={isExecuting}
        onPress={() => createAnalysis({ trackingMode })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  prompt: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.medium, padding: space.xLarge },
});
