import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { radius, space, text } from '@/components/design';
import { MarnfeldSpinnerBtn } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { HorseComparisonAnalysisItem } from './HorseComparisonAnalysisItem';
import { type Comparison, useComparisonChoice } from './useComparisonChoice';

export const HorseComparisonSection = ({ style, ...comparison }: Comparison & { style?: StyleProp<ViewStyle> }) => {
  const { isLoading, openChoice } = useComparisonChoice(comparison);
  const { compareAnalysis } = comparison;
  return (
    <View style={[styles.section, style]}>
      {compareAnalysis ? (
        <>
          <Text style={styles.label}>{t('Marnfeld.RESULT.COMPARE.SECTION.COMPARED_TO')}</Text>
          <View style={styles.box}>
            <HorseComparisonAnalysisItem
              data={compareAnalysis}
              buttonText={t('Marnfeld.RESULT.COMPARE.SECTION.CHANGE')}
              onPress={openChoice}
            />
          </View>
        </>
      ) : (
        <View style={[styles.box, styles.offer]}>
          <Text style={styles.offerText}>{t('Marnfeld.RESULT.COMPARE.SECTION.EMPTY')}</Text>
          <MarnfeldSpinnerBtn
            text={t('Marnfeld.RESULT.COMPARE.SECTION.COMPARE')}
            showSpinner={isLoading}
            onPress={openChoice}
            style={styles.compare}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginHorizontal: space.large },
  label: { ...text.subtitle, marginBottom: space.small },
  box: { padding: space.small, borderRadius: radius.card, backgroundColor: colors.whiteSmoke },
  offer: { flexDirection: 'row', alignItems: 'center', gap: space.medium, padding: space.large },
  offerText: { ...text.label, flex: 1, color: colors.richBlack },
  compare: { minWidth: 130 },
});
