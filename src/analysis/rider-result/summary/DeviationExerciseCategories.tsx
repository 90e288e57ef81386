import { mdiRun } from '@mdi/js';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { AnimatedCollapsedArrow } from '@/components/collapsible/AnimatedCollapsedArrow';
import { FastCollapsible } from '@/components/collapsible/FastCollapsible';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { horseHeadSolid } from '@/components/icons/horsePaths';
import { Icon } from '@/components/icons/Icon';
import {
  type DeviationExercise,
  type DeviationExerciseCategory,
  ExerciseCategoryName,
} from '@/core/api/records/analyses';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { look } from '../look';

const SCOPE = 'Marnfeld.ANALYSIS_RESULTS_SCREEN.SUMMARY.EXERCISE';

export const DeviationExerciseCategories = ({ categories }: { categories: readonly DeviationExerciseCategory[] }) =>
  categories.map((category) => <ExerciseCategory key={category.name} category={category} />);

const categoryTitle = (name: string) => {
  if (name === ExerciseCategoryName.MOUNTED) return t(`${SCOPE}.MOUNTED_TITLE`);
  return name === ExerciseCategoryName.UNMOUNTED ? t(`${SCOPE}.UNMOUNTED_TITLE`) : 'N/A';
};

const ExerciseCategory = ({ category: { name, exercises } }: { category: DeviationExerciseCategory }) => (
  <FoldingRow
    style={styles.category}
    renderContent={() => (
      <View style={styles.exercises}>
        {exercises.map((exercise) => (
          <Exercise key={exercise.actualTitle} data={exercise} />
        ))}
      </View>
    )}
  >
    <Icon path={name === ExerciseCategoryName.MOUNTED ? horseHeadSolid : mdiRun} size={20} />
    <Text style={styles.rowTitle}>{categoryTitle(name)}</Text>
  </FoldingRow>
);

const paragraphs = [
  ['HOW_TITLE', 'howToText'],
  ['HELPS_WITH_TITLE', 'helpsWithText'],
  ['TARGETS_TITLE', 'targetsText'],
  ['CAREFUL_TITLE', 'carefulText'],
] as const;

const Exercise = ({ data }: { data: DeviationExercise }) => (
  <FoldingRow
    style={styles.exercise}
    renderContent={() => (
      <View style={styles.description}>
        {data.images.map(({ publicUrl }) => (
          <CachedImage key={publicUrl} source={{ uri: publicUrl }} resizeMode="contain" style={styles.image} />
        ))}
        {paragraphs.map(([title, field]) => (
          <View key={field}>
            <Text style={[text.body, look.bold]}>{t(`${SCOPE}.${title}`)}</Text>
            <Text style={styles.paragraph}>{data[field]}</Text>
          </View>
        ))}
      </View>
    )}
  >
    <Text style={[styles.rowTitle, look.bold, styles.exerciseTitle]}>{data.actualTitle}</Text>
  </FoldingRow>
);

type RowProps = { children: ReactNode; renderContent: () => ReactNode; style: StyleProp<ViewStyle> };

const FoldingRow = ({ children, renderContent, style }: RowProps) => {
  const [isCollapsed, setIsCollapsed] = useState(true);
  return (
    <View style={style}>
      <Touchable aria-expanded={!isCollapsed} onPress={() => setIsCollapsed(!isCollapsed)} style={styles.row}>
        {children}
        <AnimatedCollapsedArrow isCollapsed={isCollapsed} />
      </Touchable>
      <FastCollapsible collapsed={isCollapsed} renderContent={renderContent} />
    </View>
  );
};

const ARROW_ROOM = 18 + space.small;

const styles = StyleSheet.create({
  category: { borderTopWidth: 1, borderTopColor: colors.lightPaleGray },
  row: {
    minHeight: TOUCH_SIZE + space.xSmall,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingVertical: space.small,
    paddingHorizontal: space.large,
  },
  rowTitle: { ...text.body, flex: 1 },
  exercises: { gap: space.small, padding: space.small, paddingTop: 0 },
  exercise: { borderRadius: radius.small, backgroundColor: colors.velor.gray },
  exerciseTitle: { marginLeft: ARROW_ROOM, textAlign: 'center' },
  description: { gap: space.medium, padding: space.large, paddingTop: 0 },
  image: { width: 255, maxWidth: '100%', height: 255, alignSelf: 'center' },
  paragraph: { ...text.body, color: colors.velor.bodyText },
});
