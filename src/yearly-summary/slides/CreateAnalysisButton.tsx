import { mdiPlus } from '@mdi/js';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAnalysisCreator } from '@/analysis/useAnalysisCreator';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { MarnfeldSpinnerBtn } from '@/components/marnfeld/MarnfeldSpinnerBtn';
import { TrackingMode } from '@/core/api';
import { t } from '@/core/i18n';

/** The story closes only when the analysis really begins. */
export const CreateAnalysisButton = (pill: { disabled?: boolean; style?: StyleProp<ViewStyle> }) => {
  const { createAnalysis, isExecuting } = useAnalysisCreator();
  const close = useCloseScreen();
  return (
    <MarnfeldSpinnerBtn
      {...pill}
      text={t('YearlySummary.VELOR_STATS.CREATE_ANALYSIS')}
      icon={mdiPlus}
      iconSize={18}
      showSpinner={isExecuting}
      onPress={() => createAnalysis({ trackingMode: TrackingMode.RIDER, onCleanupNavigationHack: close })}
    />
  );
};
