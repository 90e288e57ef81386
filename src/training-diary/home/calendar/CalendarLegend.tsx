import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { type HighlightProps, withOnboardingHighlighting } from '@/components/coach-marks';
import { loggedDot, plannedDot } from '@/components/dates';
import { radius, space, text } from '@/components/design';
import { t } from '@/core/i18n';

export const LegendHighlight = { LOGGED: 'loggedEventAgenda', PLANNED: 'plannedEventAgenda' } as const;

export const CalendarLegend = memo(function CalendarLegend({ onPress }: { onPress(): void }) {
  // An entry that is still highlighted from the last time measures itself again only when it is built anew.
  const [presses, setPresses] = useState(0);
  const press = () => {
    setPresses(presses + 1);
    onPress();
  };
  return (
    <Touchable onPress={press} style={styles.legend}>
      <Entry
        key={presses}
        highlightId={LegendHighlight.LOGGED}
        color={loggedDot.color}
        label={t('TrainingDiary.LOGGED_EVENT')}
      />
      <Entry highlightId={LegendHighlight.PLANNED} color={plannedDot.color} label={t('TrainingDiary.PLANNED_EVENT')} />
    </Touchable>
  );
});

const Entry = withOnboardingHighlighting({ paddingVertical: 5, paddingLeft: 5, paddingRight: -10 })(
  ({ color, label, highlightRef }: HighlightProps & { color: string; label: string }) => (
    <View ref={highlightRef} collapsable={false} style={styles.entry}>
      <View style={[styles.disc, { backgroundColor: color }]} />
      <Text style={text.label}>{label}</Text>
    </View>
  ),
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', paddingVertical: 13, paddingHorizontal: space.large },
  // Wide enough for the tooltip's second pointer to meet the second entry.
  entry: { minWidth: 88, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: space.large },
  disc: { width: 8, height: 8, borderRadius: radius.pill },
});
