import { mdiCalendarBlankOutline } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { FormattedText } from '@/components/cards/FormattedText';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { clamp, mix } from '@/core/horse-figure/geometry';
import { colors } from '@/core/theme';
import { type Ideal, idealAngleLine, yourAngleLine } from '../angleTexts';
import { BAR_HEIGHT, BarBubble, BarMarker, GradientBar, placeAt } from '../barParts';
import { look } from '../look';

const [ORANGE, YELLOW, GREEN] = ['#FC916B', '#FFC960', '#00C68E'];
const stops = {
  colors: [ORANGE, YELLOW, YELLOW, GREEN, GREEN, YELLOW, YELLOW, ORANGE],
  locations: [0.25, 0.3, 0.35, 0.45, 0.55, 0.65, 0.7, 0.75],
} as const;

/** Where on the bar the ideal range lies, however wide it is. */
const IDEAL_SPAN = [0.35, 0.65] as const;
const TICK_REACH = 5;

type Props = Ideal & { dateText: string; myAngle: number; style?: StyleProp<ViewStyle> };

export const AngleProgressBar = ({ dateText, myAngle, singleIdealAngle, idealRange, style }: Props) => {
  const [low, high] = idealRange;
  const position = clamp(mix(...IDEAL_SPAN, (myAngle - low) / (high - low)));
  const ticks = singleIdealAngle === undefined ? IDEAL_SPAN : [0.5];
  return (
    <View style={style}>
      <View style={styles.header}>
        <View style={styles.date}>
          <Icon path={mdiCalendarBlankOutline} size={14} />
          <Text style={[text.caption, look.bold]}>{dateText}</Text>
        </View>
        <FormattedText style={text.label} strongStyle={look.bold}>
          {idealAngleLine({ singleIdealAngle, idealRange })}
        </FormattedText>
      </View>
      <View style={styles.bar}>
        <GradientBar {...stops} />
        {ticks.map((tick) => (
          <View key={tick} style={[styles.tick, placeAt(tick)]} />
        ))}
        <BarMarker testID="my angle" position={position} />
      </View>
      <BarBubble position={position} points="up" minWidth={55}>
        <FormattedText style={styles.you}>{yourAngleLine(myAngle)}</FormattedText>
      </BarBubble>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { minHeight: 30, alignItems: 'center', justifyContent: 'center' },
  date: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xSmall,
  },
  bar: { marginVertical: space.xSmall },
  tick: {
    position: 'absolute',
    top: -TICK_REACH,
    width: 1,
    height: BAR_HEIGHT + 2 * TICK_REACH,
    marginLeft: -0.5,
    backgroundColor: colors.black,
  },
  you: { ...text.caption, color: colors.richBlack },
});
