import { StyleSheet, Text, View } from 'react-native';
import { FormattedText } from '@/components/cards/FormattedText';
import { space, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { usePaceCounts } from './usePaceCounts';

export const CompletedAnalysesSectionHeader = () => {
  const counts = usePaceCounts();
  return (
    <View style={styles.block}>
      {counts && (
        <>
          <Text accessibilityRole="header" style={[text.title, styles.centred]}>
            {t('Marnfeld.LIST.COMPLETED_ANALYSES_SECTION.HEADER_TITLE')}
          </Text>
          <FormattedText style={[styles.summary, styles.centred]} strongStyle={styles.counts}>
            {t('Marnfeld.LIST.COMPLETED_ANALYSES_SECTION.HEADER_SUMMARY_TEMPLATE', counts)}
          </FormattedText>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: {
    // As high without the counts, so that the list doesn't jump when they come.
    minHeight: 140,
    justifyContent: 'center',
    gap: space.small,
    paddingHorizontal: space.xxLarge,
    paddingVertical: space.large,
    backgroundColor: colors.velor.gray,
  },
  centred: { textAlign: 'center' },
  summary: { ...text.body, color: colors.velor.bodyText },
  counts: { fontFamily: font.BOLD, color: colors.richBlack },
});
