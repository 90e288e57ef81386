import { useState } from 'react';
import { PixelRatio, StyleSheet, TouchableOpacity, View } from 'react-native';
import { space } from '@/components/design';
import { MarnfeldSpinnerBtn } from '@/components/marnfeld';
import { TrackingMode } from '@/core/api';
import { t } from '@/core/i18n';
import { font, size } from '@/core/theme';
import { AnalysisToolMedia } from '../AnalysisToolMedia';
import { useAnalysisCreator } from '../useAnalysisCreator';
import { ToolClip } from './ToolClip';
import { CARD_RADIUS } from './toolCards';
import { NewBadge, ToolName, toolTitles } from './toolLabels';

const GAP = 2;
const ASPECT_RATIO = 15 / 32;
/** Over and under the button: the name has to stay in the clip's dark part, which shrinks with the phone. */
const BUTTON_GAP = size.isSmall ? 6 : space.medium;

const columns = [
  { mode: TrackingMode.HORSE, clip: AnalysisToolMedia.TORMI_HALF },
  { mode: TrackingMode.RIDER, clip: AnalysisToolMedia.VELOR_HALF },
];

type Props = {
  /** Of both columns together. */
  width: number;
  onCreateAnalysisPress?: (trackingMode: TrackingMode) => void;
  /** Only tells the chosen mode, and starts nothing. */
  overrideCreateAnalysisPress?: boolean;
};

export const TrackingModeSelectorVideos = ({ width, onCreateAnalysisPress, overrideCreateAnalysisPress }: Props) => {
  const { createAnalysis, isExecuting } = useAnalysisCreator();
  const [pressedMode, setPressedMode] = useState<TrackingMode>();
  const columnWidth = PixelRatio.roundToNearestPixel((width - GAP) / 2);
  const columnSize = { width: columnWidth, height: PixelRatio.roundToNearestPixel(columnWidth / ASPECT_RATIO) };
  // A second line would stand in the light part of the clip.
  const titleSize = Math.min(font.large, columnWidth / 10.4);

  const choose = (trackingMode: TrackingMode) => {
    setPressedMode(trackingMode);
    if (overrideCreateAnalysisPress) onCreateAnalysisPress?.(trackingMode);
    else createAnalysis({ trackingMode });
  };

  return (
    <View style={styles.row}>
      {columns.map(({ mode, clip }) => (
        <View key={mode} role="group" aria-label={toolTitles[mode]} style={[styles.column, columnSize]}>
          {/* For fingers only: keys and screen readers have the button. */}
          <TouchableOpacity
            onPress={() => choose(mode)}
            activeOpacity={0.9}
            accessible={false}
            focusable={false}
            style={StyleSheet.absoluteFill}
          >
            <ToolClip clip={clip} style={styles.video} />
          </TouchableOpacity>
          {mode === TrackingMode.HORSE && <NewBadge style={styles.badge} />}
          <ToolName title={toolTitles[mode]} titleStyle={[styles.title, { fontSize: titleSize }]} />
          <MarnfeldSpinnerBtn
            text={t('Marnfeld.STATS_CARD.START_ANALYSIS')}
            disabled={isExecuting}
            showSpinner={isExecuting && pressedMode === mode}
            onPress={() => choose(mode)}
            style={styles.button}
          />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: GAP },
  column: { justifyContent: 'flex-end', padding: space.medium, paddingBottom: BUTTON_GAP },
  video: { borderBottomLeftRadius: CARD_RADIUS, borderBottomRightRadius: CARD_RADIUS },
  badge: { position: 'absolute', top: space.medium, left: space.medium },
  title: { lineHeight: size.isSmall ? 18 : 22 },
  button: { marginTop: BUTTON_GAP, paddingHorizontal: space.small },
});
