import { Animated, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space } from '@/components/design';
import { t } from '@/core/i18n/first';
import { isIOS } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { Divider } from './Divider';
import { appleLogo, facebookLogo, googleLogo } from './providerLogos';
import { SocialProviderButton } from './SocialProviderButton';

export type LoginFooterProps = {
  onRestorePassword: () => void;
  onGoogleSignIn: () => void;
  onAppleSignIn: () => void;
  onFacebookSignIn: () => void;
};

type Size = { height: Animated.AnimatedInterpolation<number>; marginTop: Animated.AnimatedInterpolation<number> };

export const LoginFooter = ({
  onRestorePassword,
  onGoogleSignIn,
  onAppleSignIn,
  onFacebookSignIn,
  ...size
}: LoginFooterProps & Size) => {
  const providers = [
    { name: 'Google', logo: googleLogo, onPress: onGoogleSignIn },
    ...(isIOS ? [{ name: 'Apple', logo: appleLogo, onPress: onAppleSignIn }] : []),
    { name: 'Facebook', logo: facebookLogo, onPress: onFacebookSignIn },
  ];
  return (
    <Animated.View style={[styles.footer, size]}>
      <Touchable accessibilityRole="link" onPress={onRestorePassword} hitSlop={space.medium}>
        <Text style={styles.link}>{t('Landing.LOGIN.FORGOT_PASSWORD')}</Text>
      </Touchable>
      <Divider />
      <View style={styles.providers}>
        {providers.map(({ name, logo, onPress }) => (
          <SocialProviderButton
            key={name}
            text={t('Landing.LOGIN.LOGIN')}
            accessibilityLabel={`${t('Landing.LOGIN.LOGIN')}, ${name}`}
            iconComponent={logo}
            onPress={onPress}
            containerStyle={styles.provider}
            textStyle={styles.providerText}
          />
        ))}
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  footer: { alignItems: 'center', justifyContent: 'space-between' },
  link: {
    fontFamily: font.BOLD,
    fontSize: font.small,
    lineHeight: 20,
    color: colors.white,
    textDecorationLine: 'underline',
  },
  providers: { width: '100%', flexDirection: 'row', gap: space.small },
  provider: { flex: 1, paddingHorizontal: 6 },
  providerText: { fontSize: font.xSmall },
});
