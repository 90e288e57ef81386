import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { WEEK_COLUMNS } from '@/components/dates/calendarNames';
import { text } from '@/components/design';
import { colors, font } from '@/core/theme';
import { cellStyles } from './Cell';

const FULL_HEIGHT = 100;

type Props = {
  values: number[];
  /** What a screen reader says in place of the bars. */
  spoken: string;
  caption?: string;
  onOpen(): void;
};

/** Seven days, the best of which fills its bar. */
export const WeekBars = ({ values, spoken, caption, onOpen }: Props) => {
  const window = useWindowDimensions();
  const width = window.width > window.height ? 7 : 5;
  const largest = Math.max(...values);
  const heightOf = (value = 0) => (value > 0 ? (FULL_HEIGHT * value) / largest : 0);
  return (
    <Touchable onPress={onOpen} aria-label={spoken} style={cellStyles.body}>
      {!!caption && <Text style={styles.caption}>{caption}</Text>}
      <View style={styles.row}>
        {WEEK_COLUMNS.map((day) => (
          <View key={day} style={[styles.track, { width }]}>
            <View style={[styles.bar, { height: heightOf(values[day]) }]} />
          </View>
        ))}
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  caption: { ...text.caption, fontFamily: font.BOLD, color: colors.white, textTransform: 'uppercase' },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 'auto',
    marginBottom: 2,
    paddingHorizontal: 5,
  },
  track: { height: FULL_HEIGHT, justifyContent: 'flex-end', borderRadius: 7, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  bar: { borderRadius: 7, backgroundColor: colors.white },
});
