import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { TransferProgress } from '@/core/transfer';
import { useKeepAwake } from '@/platform/keep-awake';
import { formatProgressData } from './formatProgressData';
import { TovanikActivityIndicator } from './TovanikActivityIndicator';

type Props = { progressData?: TransferProgress | null; headerText?: string };

export const UploadingProgressIndicator = ({ progressData, headerText }: Props) => {
  // An iPhone locks itself within half a minute, and breaks the upload off.
  useKeepAwake();
  return (
    <View style={styles.ground}>
      <View
        accessible
        style={styles.sheet}
        accessibilityRole="progressbar"
        accessibilityLabel={headerText || t('General.LOADING')}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={progressData ? Math.round(progressData.progress * 100) : undefined}
      >
        <TovanikActivityIndicator />
        {progressData && headerText ? <Text style={styles.header}>{headerText}</Text> : null}
        {progressData && <Text style={styles.progress}>{formatProgressData(progressData)}</Text>}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.tovanikGreen },
  sheet: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: colors.white,
  },
  header: {
    marginTop: 10,
    fontFamily: font.REGULAR,
    fontSize: font.xLarge,
    lineHeight: 28,
    color: colors.richBlack,
    textAlign: 'center',
  },
  progress: {
    marginTop: 8,
    fontFamily: font.REGULAR,
    fontSize: font.large,
    lineHeight: 24,
    color: colors.slateGray,
    textAlign: 'center',
    // The digits change many times a second: the line must not tremble.
    fontVariant: ['tabular-nums'],
  },
});
