import { StyleSheet, Text, View } from 'react-native';
import { text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

export const NoHorses = () => (
  <View style={styles.texts}>
    <Text style={[text.title, styles.text]}>{t('TrainingDiary.NO_HORSES')}</Text>
    <Text style={[text.body, styles.text]}>{t('TrainingDiary.START_USING_DIARY')}</Text>
  </View>
);

const styles = StyleSheet.create({
  texts: { gap: 4, marginHorizontal: 36, marginVertical: 30 },
  text: { fontFamily: font.BOLD, color: colors.white, textAlign: 'center' },
});
