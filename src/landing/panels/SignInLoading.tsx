import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import { space } from '@/components/design';
import { t } from '@/core/i18n/first';
import { colors, font } from '@/core/theme';
import { FormContainer } from './FormContainer';

export const SignInLoading = () => (
  <FormContainer style={styles.panel}>
    <Text role="status" style={styles.text}>
      {t('Landing.HOME.SIGNING_IN')}
    </Text>
    <ActivityIndicator size="large" color={colors.white} aria-label={t('General.LOADING')} />
  </FormContainer>
);

const styles = StyleSheet.create({
  panel: { alignItems: 'center', justifyContent: 'center', gap: space.xLarge, paddingHorizontal: space.xLarge },
  text: { fontFamily: font.BOLD, fontSize: font.xLarge, lineHeight: 28, color: colors.white, textAlign: 'center' },
});
