import { mdiCloudUpload } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ProgressRing } from '@/components/charts/ProgressRing';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { useUploadProgress } from './useAnalysesUploadQueue';

const RING_SIZE = 18;

type Props = { analysisId: string; style?: StyleProp<ViewStyle> };

export const SyncingVideoIndicator = ({ analysisId, style }: Props) => {
  const progress = useUploadProgress(analysisId)?.progress;
  const label = t('Marnfeld.RESULT.UPLOADING_VIDEO');
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuenow={progress === undefined ? undefined : Math.round(progress * 100)}
      style={[styles.pill, style]}
    >
      <View style={styles.sign}>
        <Icon path={mdiCloudUpload} size={11} color={colors.richBlack} />
        {progress !== undefined && (
          <ProgressRing
            size={RING_SIZE}
            thickness={2}
            progress={progress}
            color={colors.richBlack}
            trackColor={colors.white}
          />
        )}
      </View>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    minWidth: 88,
    minHeight: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 38,
    backgroundColor: colors.white60,
  },
  sign: { width: RING_SIZE, height: RING_SIZE, alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: font.BOLD, fontSize: font.small, lineHeight: 18, color: colors.richBlack },
});
