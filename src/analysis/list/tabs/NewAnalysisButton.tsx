import { mdiPlus } from '@mdi/js';
import type { RefObject } from 'react';
import { StyleSheet, type View } from 'react-native';
import { space } from '@/components/design';
import { promiseDialog } from '@/components/dialogs';
import { useOneAtATime } from '@/components/hooks';
import { MarnfeldSpinnerBtn } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { font } from '@/core/theme';
import { appWindow } from '@/platform/window';
import { useAnalysisCreator } from '../../useAnalysisCreator';
import { TrackingModeSelectorOverlay } from './TrackingModeSelectorOverlay';

/** Asks for horse or rider in a panel that hangs below `row`, then starts the analysis. */
export const NewAnalysisButton = ({ row }: { row: RefObject<View | null> }) => {
  const { createAnalysis, isExecuting } = useAnalysisCreator();
  const runAlone = useOneAtATime('NewAnalysisButton');

  const handleCreatePress = async () => {
    // The app reaches under Android's status bar too, so the measure needs no correction there.
    const { y, height } = await appWindow.measureInWindow(row);
    const trackingMode = await promiseDialog(TrackingModeSelectorOverlay, { headerBottom: y + height });
    if (trackingMode) createAnalysis({ trackingMode });
  };

  return (
    <MarnfeldSpinnerBtn
      text={t('Marnfeld.LIST.TOP_TAB_NAVIGATION.NEW_ANALYSIS_BUTTON_LABEL')}
      icon={mdiPlus}
      iconSize={16}
      showSpinner={isExecuting}
      onPress={() => runAlone(handleCreatePress)}
      style={styles.button}
      textStyle={styles.label}
    />
  );
};

const styles = StyleSheet.create({
  button: { flexShrink: 1, gap: space.xSmall, paddingVertical: 0, paddingHorizontal: space.medium },
  label: { fontSize: font.small, lineHeight: 16 },
});
