import { mdiPlus, mdiRestore } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { RecyclingList } from '@/components/lists/RecyclingList';
import { DraggableHeader, DragHandle, FullScreenOverlay, MarnfeldIconBtn } from '@/components/marnfeld';
import type { HorseComparisonAnalysis } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { HorseComparisonAnalysisItem } from './HorseComparisonAnalysisItem';

const ResultType = { CANCEL: 'CANCEL', SELECT: 'SELECT', CLEAR: 'CLEAR', NEW_ANALYSIS: 'NEW_ANALYSIS' } as const;

type Result = { type: 'CANCEL' | 'CLEAR' | 'NEW_ANALYSIS' } | { type: 'SELECT'; data: HorseComparisonAnalysis };

/** Only the person's own analyses are offered. */
export type ComparisonLists = { tovanikList: HorseComparisonAnalysis[]; myList: HorseComparisonAnalysis[] };

type Props = ComparisonLists & {
  currentAnalysisId: string;
  compareAnalysis?: HorseComparisonAnalysis | null;
  onResolve(result: Result): void;
};

export const HorseComparisonOverlay = ({ currentAnalysisId, compareAnalysis, myList, onResolve }: Props) => {
  const { left, right } = useSafeAreaInsets();
  const clear = () => onResolve({ type: ResultType.CLEAR });

  const buttonOf = (data: HorseComparisonAnalysis) => {
    if (data.id === currentAnalysisId)
      return {
        buttonText: t('Marnfeld.RESULT.COMPARE.OVERLAY.CURRENT'),
        buttonTheme: 'dark',
        buttonDisabled: true,
      } as const;
    if (data.id === compareAnalysis?.id)
      return {
        buttonText: t('Marnfeld.RESULT.COMPARE.OVERLAY.CLEAR'),
        buttonTheme: 'secondary',
        onPress: clear,
      } as const;
    return {
      buttonText: t('Marnfeld.RESULT.COMPARE.OVERLAY.COMPARE'),
      onPress: () => onResolve({ type: ResultType.SELECT, data }),
    };
  };

  return (
    <FullScreenOverlay onCancel={() => onResolve({ type: ResultType.CANCEL })}>
      <DraggableHeader>
        <DragHandle />
        <Text accessibilityRole="header" style={styles.title}>
          {t('Marnfeld.RESULT.COMPARE.OVERLAY.TITLE')}
        </Text>
      </DraggableHeader>
      <View style={[styles.panel, { marginLeft: left + space.large, marginRight: right + space.large }]}>
        <RecyclingList
          data={myList}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <HorseComparisonAnalysisItem data={item} {...buttonOf(item)} style={styles.row} />}
          contentContainerStyle={styles.rows}
          ListFooterComponent={
            myList.length < 2 ? <NothingToCompare onPress={() => onResolve({ type: ResultType.NEW_ANALYSIS })} /> : null
          }
        />
      </View>
      {compareAnalysis && (
        <MarnfeldIconBtn
          faIcon={mdiRestore}
          text={t('Marnfeld.RESULT.COMPARE.OVERLAY.CLEAR_BUTTON')}
          onPress={clear}
          style={styles.clear}
        />
      )}
    </FullScreenOverlay>
  );
};

HorseComparisonOverlay.ResultType = ResultType;

const NothingToCompare = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.footer}>
    <Text style={styles.hint}>{t('Marnfeld.RESULT.COMPARE.OVERLAY.NO_ANALYSES')}</Text>
    <MarnfeldIconBtn
      faIcon={mdiPlus}
      text={t('Marnfeld.LIST.TOP_TAB_NAVIGATION.NEW_ANALYSIS_BUTTON_LABEL')}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  title: { ...text.title, margin: space.large, marginTop: space.xSmall, textAlign: 'center' },
  panel: {
    flex: 1,
    marginBottom: space.large,
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: colors.whiteSmoke,
  },
  rows: { paddingTop: space.medium, paddingHorizontal: space.medium },
  row: { marginBottom: space.medium },
  footer: { alignItems: 'center', gap: space.medium, padding: space.xLarge },
  hint: { ...text.body, textAlign: 'center' },
  clear: {
    minHeight: 52,
    margin: space.large,
    marginTop: 0,
    borderWidth: 1,
    borderColor: colors.black,
    backgroundColor: colors.white,
  },
});
