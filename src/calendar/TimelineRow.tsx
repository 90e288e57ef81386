import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { formatDuration } from '@/core/format';
import { VerticalDashedLine } from './VerticalDashedLine';

type Props = { time?: string; minutes?: number; children: ReactNode };

/** A card on the timeline, under its start and its length. */
export const TimelineRow = ({ time, minutes, children }: Props) => (
  <View style={styles.row}>
    <VerticalDashedLine />
    <View style={styles.content}>
      {time !== undefined && (
        <View style={styles.times}>
          <Text style={text.subtitle}>{time}</Text>
          {minutes !== undefined && <Text style={text.label}>{formatDuration(minutes)}</Text>}
        </View>
      )}
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.medium },
  content: { flex: 1, gap: space.small, paddingBottom: space.large },
  times: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: space.small },
});
