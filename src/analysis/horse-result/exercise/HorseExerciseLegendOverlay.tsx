import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { FullScreenOverlay, SimpleDraggableHeader } from '@/components/marnfeld';
import { upperFirstLetter } from '@/core/format';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { GotItButton } from '../../tips/GotItButton';
import { getPaceName } from '../../vocabulary';
import {
  renderCollected,
  renderExtended,
  renderHalfPass,
  renderLegYield,
  renderLine,
  renderShoulderIn,
  renderTransitionImage,
  renderTravers,
} from './legendDrawings';

const paceColors = { walk: colors.tovanikGreen, trot: colors.brightPurple, canter: colors.softOrange };

const transitions = [
  ['walk', 'trot'],
  ['trot', 'walk'],
  ['walk', 'canter'],
  ['canter', 'walk'],
  ['trot', 'canter'],
  ['canter', 'trot'],
] as const;

type Item = [label: string, drawing: ReactNode];

export const HorseExerciseLegendOverlay = ({ onResolve }: { onResolve(nothing: undefined): void }) => {
  const close = () => onResolve(undefined);
  return (
    <FullScreenOverlay onCancel={close}>
      <SimpleDraggableHeader />
      <ScrollView contentContainerStyle={styles.groups}>
        <Group
          title={t('Marnfeld.RESULT.HORSE.HELP.BASIC_PACES')}
          items={[
            ...Object.entries(paceColors).map(([pace, color]): Item => [getPaceName(pace), renderLine(color)]),
            [t('Marnfeld.RESULT.HORSE.HELP.HALT'), renderLine('#41494C')],
          ]}
        />
        <Group
          title={t('Marnfeld.RESULT.HORSE.HELP.VARIANTS')}
          items={[
            [t('Marnfeld.RESULT.HORSE.HELP.WORKING'), renderLine('#1A1A1A')],
            [t('Marnfeld.RESULT.HORSE.HELP.COLLECTED'), renderCollected()],
            [t('Marnfeld.RESULT.HORSE.HELP.EXTENDED'), renderExtended()],
            [t('Marnfeld.RESULT.HORSE.HELP.COUNTER_CANTER'), renderLine(paceColors.canter, 1)],
          ]}
        />
        <Group
          title={t('Marnfeld.RESULT.HORSE.HELP.TRANSITIONS')}
          inPairs
          items={transitions.map(([from, to]) => [
            upperFirstLetter(`${getPaceName(from)} - ${getPaceName(to)}`.toLowerCase()),
            renderTransitionImage(paceColors[from], paceColors[to]),
          ])}
        />
        <Group
          title={t('Marnfeld.RESULT.HORSE.HELP.LATERAL_MOVEMENTS')}
          inPairs
          items={[
            [t('Marnfeld.RESULT.HORSE.HELP.LEG_YIELD'), renderLegYield()],
            [t('Marnfeld.RESULT.HORSE.HELP.HALF_PASS'), renderHalfPass()],
            [t('Marnfeld.RESULT.HORSE.HELP.SHOULDER_IN'), renderShoulderIn()],
            [t('Marnfeld.RESULT.HORSE.HELP.TRAVERS'), renderTravers()],
          ]}
        />
      </ScrollView>
      <GotItButton onPress={close} />
    </FullScreenOverlay>
  );
};

const Group = ({ title, items, inPairs }: { title: string; items: Item[]; inPairs?: boolean }) => (
  <View>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <View style={[styles.items, inPairs && styles.pairs]}>
      {items.map(([label, drawing]) => (
        <View key={label} style={[styles.item, inPairs && styles.half]}>
          {drawing}
          <Text style={styles.label}>{label}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  groups: { gap: space.xxLarge, padding: space.xLarge, paddingTop: space.medium },
  title: { ...text.subtitle, marginBottom: space.large, textAlign: 'center' },
  items: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: space.large },
  pairs: { justifyContent: 'center' },
  item: { alignItems: 'center', gap: space.small },
  half: { width: '42%' },
  label: { ...text.label, color: colors.richBlack, textAlign: 'center' },
});
