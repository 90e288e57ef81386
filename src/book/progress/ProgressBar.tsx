import { StyleSheet, Text, View } from 'react-native';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { colors, font } from '@/core/theme';

/** A stage without a number shows a check mark; a done one with its number is the present one. */
export type Stage = { type: 'done' | 'step' | 'skip'; number?: number };

const CIRCLE = 24;
const TRACK = 40;

const FIRST_OF_FOUR: Stage[] = [
  { type: 'done', number: 1 },
  { type: 'step', number: 2 },
  { type: 'step', number: 3 },
  { type: 'step', number: 4 },
];

/** Hangs on the lower edge of what holds it. Screen readers pass it by: the title names the step. */
export const ProgressBar = ({ stageData = FIRST_OF_FOUR }: { stageData?: readonly Stage[] }) => (
  <View aria-hidden style={styles.bar}>
    {stageData.map((stage, place) => (
      <ProgressStage key={stage.number ?? `passed ${place}`} stage={stage} isLast={place === stageData.length - 1} />
    ))}
  </View>
);

const lookOf = ({ type, number }: Stage) => {
  switch (type) {
    case 'done':
      return { fill: colors.tovanikGreen, ink: colors.richBlack, filled: number === undefined ? TRACK : TRACK / 2 };
    case 'skip':
      return { fill: colors.whiteSmoke, ink: colors.silver, filled: TRACK };
    case 'step':
      return { fill: colors.white, ink: colors.richBlack, filled: 0 };
    default:
      return undefined;
  }
};

const ProgressStage = ({ stage, isLast }: { stage: Stage; isLast: boolean }) => {
  const look = lookOf(stage);
  if (!look) return null;
  return (
    <View style={styles.stage}>
      <StageCircle number={stage.number} fill={look.fill} ink={look.ink} />
      {!isLast && <StageConnector filled={look.filled} />}
    </View>
  );
};

const StageCircle = ({ number, fill, ink }: { number?: number; fill: string; ink: string }) => (
  <View style={[styles.circle, { backgroundColor: fill }]}>
    {number === undefined ? (
      <ColorfulSvg.Checkmark width={14} height={14} style={{ color: ink }} />
    ) : (
      <Text style={[styles.number, { color: ink }]}>{number}</Text>
    )}
  </View>
);

const StageConnector = ({ filled }: { filled: number }) => (
  <View style={styles.track}>
    <View style={[styles.fill, { width: filled }]} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -CIRCLE / 2,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  stage: { height: CIRCLE, flexDirection: 'row', alignItems: 'center' },
  circle: {
    zIndex: 1,
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    boxShadow: '0 1px 4px rgba(36, 45, 48, 0.3)',
  },
  number: { fontFamily: font.BOLD, fontSize: font.xSmall },
  track: { width: TRACK, height: 6, overflow: 'hidden', borderRadius: 2, backgroundColor: colors.complementary[2] },
  fill: { height: '100%', backgroundColor: colors.tovanikGreen },
});
