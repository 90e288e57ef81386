import { Fragment } from 'react';
import { type StyleProp, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useAccordion } from '@/components/collapsible';
import { radius, space, text } from '@/components/design';
import type { HorseExercise } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { HorseExerciseLevel } from './HorseExerciseLevel';

type Props = { exercise?: { data?: HorseExercise | null } | null; style?: StyleProp<ViewStyle> };

export const HorseExerciseSection = ({ exercise, style }: Props) => {
  const width = useWindowDimensions().width - 2 * space.large;
  const { openId, toggle } = useAccordion<number>();
  if (!exercise?.data) return null;
  const levels = exercise.data.levels.map((data, level) => ({ data, level }));
  return (
    <View style={[styles.card, style]}>
      <Text accessibilityRole="header" style={styles.title}>
        {exercise.data.title}
      </Text>
      <Text style={styles.message}>{t('Marnfeld.RESULT.HORSE.EXERCISE.MESSAGE')}</Text>
      <View style={styles.levels}>
        {levels.map(({ data, level }) => (
          <Fragment key={level}>
            {level > 0 && <View style={styles.divider} />}
            <HorseExerciseLevel
              level={level}
              data={data}
              isCollapsed={openId !== level}
              onCollapsedChange={() => toggle(level)}
              width={width}
            />
          </Fragment>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginHorizontal: space.large,
    padding: space.small,
    borderRadius: radius.card,
    backgroundColor: colors.whiteSmoke,
  },
  title: { ...text.title, marginTop: space.medium, marginHorizontal: space.medium },
  message: { ...text.body, margin: space.medium, marginTop: space.small, color: colors.velor.bodyText },
  levels: { marginTop: space.xSmall, borderRadius: 12, backgroundColor: colors.white },
  divider: { height: 1, marginHorizontal: 20, backgroundColor: '#EAEAEA' },
});
