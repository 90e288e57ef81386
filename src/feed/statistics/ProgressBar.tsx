import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';

const percent = (share: number) => `${share * 100}%` as const;

/** What was unlocked this week is the amber tail of all that is unlocked. */
export const ProgressBar = ({ progress, weekProgress }: { progress: number; weekProgress: number }) => {
  const hasEarlier = progress > weekProgress;
  return (
    <View testID="achievements-bar" style={styles.track}>
      {hasEarlier && <View style={[styles.obtained, { width: percent(progress) }]} />}
      {weekProgress > 0 && (
        <View
          style={[
            styles.week,
            hasEarlier && styles.continuing,
            { left: percent(progress - weekProgress), width: percent(weekProgress) },
          ]}
        />
      )}
    </View>
  );
};

const line = { height: 6, borderRadius: 3 };

const styles = StyleSheet.create({
  track: { ...line, backgroundColor: 'rgba(255,255,255,0.5)' },
  obtained: { ...line, position: 'absolute', backgroundColor: colors.white },
  week: { ...line, position: 'absolute', backgroundColor: '#ffc363' },
  continuing: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
});
