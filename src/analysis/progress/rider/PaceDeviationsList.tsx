/*
 * Shows the rider's deviations in one pace under a heading and a message. It brings padding but no
 * background, because the parent draws it inside a card that it can share with the body parts.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import type { Deviation, Pace } from '@/core/api/records/analyses';
import { t } from '@/core/i18n';
import { DeviationsList } from '../../rider-result/summary/DeviationsList';
import { getPaceName } from '../../vocabulary';
import { progressLook } from '../progressLook';

/**
 * The pace name is put in lower case because it goes inside the title's text. The list is not
 * checked for being empty, so the heading and message appear for an empty one too.
 */
export const PaceDeviationsList = memo(({ deviations, pace }: { deviations: Deviation[]; pace: Pace }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={progressLook.heading}>
      {t('Marnfeld.PROGRESS.DEVIATIONS.TITLE', { pace: getPaceName(pace).toLocaleLowerCase() })}
    </Text>
    <Text style={[progressLook.message, styles.message]}>{t('Marnfeld.PROGRESS.DEVIATIONS.MESSAGE')}</Text>
    <DeviationsList deviations={deviations} style={styles.list} />
  </View>
));

const styles = StyleSheet.create({
  section: { padding: space.large },
  message: { marginTop: space.xSmall },
  list: { marginTop: 14 },
});
