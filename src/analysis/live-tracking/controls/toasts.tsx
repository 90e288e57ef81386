import { mdiCheckCircleOutline, mdiLoading } from '@mdi/js';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { radius, space } from '@/components/design';
import { Icon } from '@/components/icons';
import { TrackingMode } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

type Props = { trackingMode: TrackingMode };

const targetOf = (trackingMode: TrackingMode) => (trackingMode === TrackingMode.RIDER ? 'RIDER' : 'HORSE');

export const TargetDetectedToast = ({ trackingMode }: Props) => (
  <GreenToast icon={mdiCheckCircleOutline} text={t(`Marnfeld.LIVE_TRACK.TOAST.${targetOf(trackingMode)}_DETECTED`)} />
);

export const TargetLostToast = ({ trackingMode }: Props) => (
  <Pill tint={styles.white}>
    <Text style={[styles.text, styles.whiteText]}>{t(`Marnfeld.LIVE_TRACK.TOAST.${targetOf(trackingMode)}_LOST`)}</Text>
  </Pill>
);

/** While a clip is being started or stopped, whatever is tracked. */
export const RiderDetectedToast = () => (
  <GreenToast icon={mdiLoading} text={t('Marnfeld.LIVE_TRACK.TOAST.PROCESSING')} />
);

const GreenToast = ({ icon, text }: { icon: string; text: string }) => (
  <Pill tint={styles.green}>
    <Icon path={icon} size={18} color={colors.velor.green} />
    <Text style={[styles.text, styles.greenText]}>{text}</Text>
  </Pill>
);

/** The tint alone would leave the text unreadable over light sand. */
const Pill = ({ tint, children }: { tint: ViewStyle; children: ReactNode }) => (
  <View role="alert" style={styles.shade}>
    <View style={[styles.pill, tint]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  shade: { borderRadius: radius.pill, backgroundColor: '#000000B3' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.large,
    paddingVertical: space.small,
    borderRadius: radius.pill,
  },
  green: { backgroundColor: '#0F835266' },
  white: { backgroundColor: '#FFFFFF4D' },
  text: { flexShrink: 1, fontFamily: font.REGULAR, fontSize: font.small, lineHeight: 18 },
  greenText: { color: colors.velor.green },
  whiteText: { color: colors.white },
});
