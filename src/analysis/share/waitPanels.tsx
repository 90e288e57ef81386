import { mdiClose } from '@mdi/js';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { useObservableValue } from '@/components/hooks';
import { AnimatedSpinnerIcon, MarnfeldIconBtn } from '@/components/marnfeld';
import type { ObservableValue } from '@/core/events';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';
import { GlowingProgressBar } from '../uploads/GlowingProgressBar';

type DownloadProps = { progress: ObservableValue<number>; onCancel(): void };

export const VideoDowloadProgress = ({ progress, onCancel }: DownloadProps) => (
  <Panel>
    <Text style={styles.text}>{t('Marnfeld.RESULT.SHARE.DOWNLOADING_WAIT')}</Text>
    <View style={styles.row}>
      <GlowingProgressBar
        progress={useObservableValue(progress)}
        accessibilityLabel={t('Marnfeld.RESULT.SHARE.DOWNLOADING_WAIT')}
        style={styles.bar}
      />
      <MarnfeldIconBtn faIcon={mdiClose} text={t('General.CANCEL')} onPress={onCancel} style={styles.cancel} />
    </View>
  </Panel>
);

export const PleaseWaitPanel = () => (
  <Panel>
    <AnimatedSpinnerIcon style={styles.spinner} />
    <Text style={styles.text}>{t('Marnfeld.RESULT.SHARE.PLEASE_WAIT')}</Text>
  </Panel>
);

/** Slides in over the options. */
const Panel = ({ children }: { children: ReactNode }) => {
  const [translateY] = useState(() => new Animated.Value(120));
  useEffect(() => {
    const sliding = Animated.timing(translateY, { toValue: 0, duration: 200, useNativeDriver: hasNativeDriver });
    sliding.start();
    return () => sliding.stop();
  }, [translateY]);
  return (
    <Animated.View aria-live="polite" style={[styles.panel, { transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    gap: space.medium,
    paddingHorizontal: space.large,
    backgroundColor: colors.white,
  },
  text: { ...text.body, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.large },
  bar: { flex: 1 },
  cancel: { backgroundColor: colors.velor.gray },
  spinner: { alignSelf: 'center' },
});
