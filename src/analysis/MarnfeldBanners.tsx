import { mdiArrowRight, mdiRefresh } from '@mdi/js';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { radius, space, text } from '@/components/design';
import { MarnfeldIconBtn } from '@/components/marnfeld';
import type { AnalysisCounts } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, size } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { BANNER_HEIGHT, MarnfeldBannersNewbie } from './feed-card/MarnfeldBannersNewbie';
import { useAnalysisCounts } from './feed-card/useAnalysisCounts';
import { TrackingModeSelectorVideos } from './tools/TrackingModeSelectorVideos';
import { CARD_RADIUS } from './tools/toolCards';

/** The feed's card of the ride analysis. It spans the window and keeps its own distance to the sides. */
export const MarnfeldBanners = ({ style, onDone }: { style?: StyleProp<ViewStyle>; onDone?(): void }) => {
  const { counts, hasFailed, fetchInfo } = useAnalysisCounts();
  const { width } = useWindowDimensions();
  const isDone = hasFailed || counts !== undefined;
  useEffect(() => {
    if (isDone) onDone?.();
  }, [isDone, onDone]);
  if (hasFailed || !counts) {
    return <View style={[styles.card, styles.empty, style]}>{hasFailed && <Failure onRetry={fetchInfo} />}</View>;
  }
  if (counts.analysesDone <= 0) return <MarnfeldBannersNewbie style={style} />;
  return (
    <View style={[styles.card, style]}>
      <Counters {...counts} />
      <TrackingModeSelectorVideos width={width - 2 * space.large} />
    </View>
  );
};

const Failure = ({ onRetry }: { onRetry: () => void }) => (
  <>
    <Text style={styles.failure}>{t('General.UNEXPECTED_ERROR')}</Text>
    <View style={styles.row}>
      <MarnfeldIconBtn faIcon={mdiRefresh} text={t('General.TRY_AGAIN')} onPress={onRetry} />
      <AnalysesButton label={t('General.CONTINUE')} />
    </View>
  </>
);

const Counters = ({ analysesPaid, analysesPaidThisMonth }: AnalysisCounts) => (
  <View style={styles.row}>
    <StatBox number={analysesPaid} text={t('Marnfeld.STATS_CARD.ANALYSES_DONE', { count: analysesPaid })} />
    <StatBox number={analysesPaidThisMonth} text={t('Marnfeld.STATS_CARD.THIS_MONTH')} />
    <View style={styles.divider} />
    <AnalysesButton label={t('Marnfeld.MY_ANALYTICS_TITLE')} />
  </View>
);

const AnalysesButton = ({ label }: { label: string }) => (
  <MarnfeldIconBtn
    faIcon={size.isSmall ? undefined : mdiArrowRight}
    text={label}
    onPress={NavigationShortcuts.marnfeld.myAnalytics}
    style={styles.button}
  />
);

const StatBox = ({ number, text: caption }: { number: number; text: string }) => (
  <View accessible style={styles.statBox}>
    <Text style={text.title}>{number}</Text>
    <Text style={styles.caption}>{caption}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: space.large, borderRadius: CARD_RADIUS, backgroundColor: colors.velor.gray },
  empty: { minHeight: BANNER_HEIGHT, justifyContent: 'center' },
  failure: { ...text.body, textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.small,
    padding: space.medium,
  },
  statBox: { alignItems: 'center', padding: space.small, borderRadius: radius.card, backgroundColor: colors.white },
  caption: { ...text.caption, minWidth: 50, lineHeight: 14, textAlign: 'center' },
  divider: { width: 1, height: 48, marginHorizontal: space.xSmall, backgroundColor: colors.silver },
  button: { flexShrink: 1, backgroundColor: colors.white },
});
