import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import type { SlotStatus } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

type Props = { label: string; color: string; textColor?: string; icon?: ReactNode };

export const StatusBadge = ({ label, color, textColor = colors.white, icon }: Props) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    {icon}
    <Text style={[styles.label, { color: textColor }]}>{label}</Text>
  </View>
);

const badges: Partial<Record<SlotStatus, Props>> = {
  Pending: { label: t('Training.PENDING_STATE'), color: colors.softOrange },
  Booked: { label: t('Training.BOOKED_STATE'), color: colors.tovanikGreen },
  Blocked: { label: t('Training.BLOCKED_STATE'), color: colors.blockedSlot, textColor: colors.steelGray },
};

export const slotStatusText = (status?: SlotStatus) => status && badges[status]?.label;

/** A free slot has none. */
export const SlotStatusBadge = ({ status }: { status?: SlotStatus }) => {
  const badge = status && badges[status];
  return badge ? <StatusBadge {...badge} /> : null;
};

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xSmall,
    paddingHorizontal: space.small,
    paddingVertical: 3,
    borderRadius: 6,
  },
  label: { ...text.caption, fontFamily: font.BOLD },
});
