/*
 * Draws two kinds of card: one for work in progress, with spinner, bar and time left, and one for
 * a lost connection. Neither holds state; texts, progress and the cancel callback come in from the
 * caller. Both hand their content to one shared bordered frame, which adds a close button when it
 * is given something to call.
 */
import { mdiClose, mdiWifi } from '@mdi/js';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { AnimatedSpinnerIcon } from '@/components/marnfeld/AnimatedSpinnerIcon';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { GlowingProgressBar, WORK_IN_PROGRESS_COLOR } from './GlowingProgressBar';

type Cancel = (() => void) | null;

type ProgressProps = { title: string; progress: number; time: string; onCancel?: Cancel };

export const AnalysisGenericProgress = ({ title, progress, time, onCancel }: ProgressProps) => (
  <Card color={WORK_IN_PROGRESS_COLOR} onCancel={onCancel}>
    <View style={styles.heading}>
      <AnimatedSpinnerIcon size={18} iconStyle={styles.working} />
      <Text style={[styles.title, styles.working]}>{title}</Text>
    </View>
    <GlowingProgressBar progress={progress} accessibilityLabel={title} />
    <Text style={[styles.text, styles.working]}>{time}</Text>
  </Card>
);

/**
 * Stands in for a null onCancel, because the frame leaves its button out without a callback. The
 * paused card thus has a close button in either case, and pressing this one changes nothing.
 */
const doNothing = () => undefined;

export const NoNetworkConnection = ({ onCancel }: { onCancel: Cancel }) => (
  <Card color={colors.slateGray} onCancel={onCancel ?? doNothing}>
    <View style={styles.heading}>
      <Icon path={mdiWifi} size={20} />
      <Text style={styles.title}>{t('Marnfeld.LIST.NO_CONNECTION.TITLE')}</Text>
    </View>
    <Text style={styles.text}>{t('Marnfeld.LIST.NO_CONNECTION.MESSAGE')}</Text>
  </Card>
);

const Card = ({ color, onCancel, children }: { color: string; onCancel?: Cancel; children: ReactNode }) => (
  <View style={[styles.card, { borderColor: color }]}>
    {children}
    {onCancel && (
      <Touchable accessibilityLabel={t('General.CANCEL')} hitSlop={8} onPress={onCancel} style={styles.close}>
        <Icon path={mdiClose} size={22} color={color} />
      </Touchable>
    )}
  </View>
);

/**
 * The close button is taken out of the layout, so the heading must leave room for it: the icon
 * covers 10 to 32 from the right edge, while card padding and heading padding (16 + 24) end the
 * title at 40.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 24 },
  title: { flexShrink: 1, fontFamily: font.BOLD, fontSize: font.xNormal, color: colors.black },
  text: {
    fontFamily: font.REGULAR,
    fontSize: font.small,
    lineHeight: 19,
    color: colors.velor.bodyText,
    textAlign: 'center',
  },
  working: { color: WORK_IN_PROGRESS_COLOR },
  close: { position: 'absolute', top: 10, right: 10 },
});
