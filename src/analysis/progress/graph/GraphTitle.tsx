import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { space } from '@/components/design';
import { t } from '@/core/i18n';
import { CARD_COLOR } from '../../horse-result/sectionLook';
import { progressLook } from '../progressLook';

export const GraphTitle = ({ title, style }: { title: string; style?: StyleProp<TextStyle> }) => (
  <View style={styles.plate}>
    <Text accessibilityRole="header" style={[progressLook.heading, style]}>
      {title}
    </Text>
    <Text style={progressLook.message}>{t('Marnfeld.PROGRESS.IMPROVEMENT.MESSAGE')}</Text>
  </View>
);

const styles = StyleSheet.create({
  // Keeps the grid's lines out of the words.
  plate: { alignSelf: 'center', padding: space.xSmall, backgroundColor: CARD_COLOR },
});
