import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { space, text } from '@/components/design';
import { Header } from '@/components/header';
import { ColorfulSvg } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

export const VideoProcessing = ({ onTryAgain }: { onTryAgain(): void }) => (
  <View style={styles.screen}>
    <Header backArrow backText={t('General.GO_BACK')} />
    <View style={styles.content}>
      <ColorfulSvg.Carrot width={96} height={96} fill={colors.warmYellow} />
      <Text accessibilityRole="header" style={[text.title, styles.words]}>
        {t('Feed.VIDEO_ERROR.VIDEO_PROCESSING_TITLE')}
      </Text>
      <Text style={[text.body, styles.words]}>{t('Feed.VIDEO_ERROR.VIDEO_PROCESSING_CONTENT')}</Text>
      <Btn text={t('General.TRY_AGAIN')} onPress={() => onTryAgain()} style={styles.button} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.deepGreen },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.medium, padding: space.xxLarge },
  words: { color: colors.white, textAlign: 'center' },
  button: { width: 'auto', marginTop: space.medium, paddingHorizontal: space.xxLarge },
});
