import type { Ref } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { tovanikAppRoundedSquareIcon as AppLogo } from '@/components/icons';
import { Orientation, type RiderMetrics } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { RiderFigure } from '../RiderFigure';

const FIGURE_WIDTH = 120;

type Props = { ref: Ref<View>; metrics: RiderMetrics; views: readonly Orientation[] };

/** Lies just beside the window: it is only there to be made into a picture. */
export const PerformanceShareImage = ({ ref, metrics, views }: Props) => {
  const { width } = useWindowDimensions();
  return (
    <View aria-hidden style={styles.clip}>
      <View style={[styles.place, { left: width, width }]}>
        <View ref={ref} collapsable={false} style={styles.picture}>
          <View style={styles.figures}>
            {views.map((view) => (
              <View key={view} style={view === Orientation.BACK ? styles.backSlot : styles.sideSlot}>
                <RiderFigure
                  facing={view}
                  metrics={metrics}
                  isNarrow={views.length > 1}
                  width={FIGURE_WIDTH}
                  height={FIGURE_WIDTH / RiderFigure.ASPECT_RATIO}
                />
              </View>
            ))}
          </View>
          <Text style={styles.caption}>{t('Marnfeld.RESULT.SHARE.IMPROVING_POSTURE')}</Text>
          <View style={styles.watermark}>
            <AppLogo width={19} height={19} />
            <View>
              <Text style={styles.product}>{t('Marnfeld.VELOR_TITLE')}</Text>
              <Text style={styles.maker}>{t('Marnfeld.BY_TOVANIK_TITLE')}</Text>
            </View>
          </View>
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  // Clipped by the screen instead, it would let a browser push the screen sideways to show a focused control.
  clip: { position: 'absolute', width: 0, height: 0, overflow: 'hidden' },
  place: { position: 'absolute', top: 0, alignItems: 'flex-start' },
  picture: { alignItems: 'center', padding: 15, backgroundColor: '#F6F6F6' },
  figures: { flexDirection: 'row', marginBottom: 10 },
  sideSlot: { width: 40, alignItems: 'center' },
  backSlot: { width: 70, alignItems: 'center' },
  caption: { fontFamily: font.BOLD, fontSize: 18, color: colors.richBlack },
  watermark: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 10 },
  product: { fontFamily: font.BOLD, fontSize: 10, lineHeight: 10, color: colors.richBlack },
  maker: { fontFamily: font.REGULAR, fontSize: 8, lineHeight: 9, color: colors.richBlack },
});
