import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { t } from '@/core/i18n';
import { titleLook } from './titleLook';

export const HorseyLifeTitle = () => (
  <View style={styles.title}>
    <Text accessibilityRole="header" numberOfLines={3} style={titleLook.text}>
      {t('TrainingDiary.ONBOARDING.TELL_ABOUT_HORSE_LIFE_TITLE')}
    </Text>
    <View style={styles.circled}>
      {/* A phone takes its share of the whole title, were it placed by itself. */}
      <View style={StyleSheet.absoluteFill}>
        <ColorfulSvg.Scribbles.Circle style={titleLook.circle} />
      </View>
      <Text style={[titleLook.text, titleLook.highlight]}>
        {t('TrainingDiary.ONBOARDING.TELL_ABOUT_HORSE_LIFE_SUB_TITLE')}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: space.xSmall },
  circled: { paddingHorizontal: space.large, paddingVertical: space.xSmall },
});
