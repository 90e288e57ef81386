import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Touchable } from '@/components/buttons/Touchable';
import { space } from '@/components/design';
import { TovanikLogo } from '@/components/icons/ownDrawings';
import { t } from '@/core/i18n/first';
import { isIOS } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { packageManifest } from '@/core/transfer';
import { useSceneFit } from '../useSceneFit';
import { Divider } from './Divider';
import { FormContainer } from './FormContainer';
import { appleLogo, facebookLogo, googleLogo } from './providerLogos';
import { SocialProviderButton } from './SocialProviderButton';

type Props = {
  onPasswordSignIn: () => void;
  onSignUp: () => void;
  onAppleSignIn: () => void;
  onGoogleSignIn: () => void;
  onFacebookSignIn: () => void;
};

export const Home = ({ onPasswordSignIn, onSignUp, onAppleSignIn, onGoogleSignIn, onFacebookSignIn }: Props) => (
  <FormContainer style={styles.panel}>
    <View />
    <Brand />
    <View style={styles.footer}>
      <Btn text={t('Landing.HOME.REGISTER')} onPress={onSignUp} style={styles.button} />
      <Divider style={styles.divider} />
      <SocialProviderButton
        text={t('Landing.HOME.GOOGLE_SIGN_IN')}
        iconComponent={googleLogo}
        onPress={onGoogleSignIn}
        containerStyle={styles.button}
      />
      {isIOS && (
        <SocialProviderButton
          text={t('Landing.HOME.APPLE_SIGN_IN')}
          iconComponent={appleLogo}
          onPress={onAppleSignIn}
          containerStyle={styles.button}
        />
      )}
      <SocialProviderButton
        text={t('Landing.HOME.FACEBOOK_SIGN_IN')}
        iconComponent={facebookLogo}
        onPress={onFacebookSignIn}
        containerStyle={styles.button}
      />
      <View style={styles.signIn}>
        <Text style={styles.question}>{t('Landing.HOME.ALREADY_HAVE_ACCOUNT')}</Text>
        <Touchable accessibilityRole="link" onPress={onPasswordSignIn} hitSlop={space.medium}>
          <Text style={styles.link}>{t('Landing.HOME.LOG_IN')}</Text>
        </Touchable>
      </View>
      <Text style={styles.version}>{`ver. ${packageManifest.version}`}</Text>
    </View>
  </FormContainer>
);

const Brand = () => {
  const { hasWordmark, roomBelowWordmark } = useSceneFit();
  if (!hasWordmark) return null;
  return (
    <View style={[styles.brand, { marginBottom: roomBelowWordmark }]}>
      <TovanikLogo width={260} height={31} style={styles.logo} />
      <Text style={styles.tagline}>{t('Landing.HOME.TAGLINE')}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { alignItems: 'center', paddingHorizontal: space.xLarge },
  brand: { alignItems: 'center', gap: space.large },
  logo: { color: colors.white },
  tagline: { fontFamily: font.BOLD, fontSize: font.semiXLarge, color: colors.white, textAlign: 'center' },
  footer: { width: '100%', maxWidth: 340, alignItems: 'center', gap: space.medium, paddingBottom: space.small },
  button: { width: '100%', height: 48 },
  divider: { marginVertical: space.xSmall },
  signIn: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 6,
    marginTop: space.medium,
  },
  question: { fontFamily: font.REGULAR, fontSize: font.normal, lineHeight: 22, color: colors.white },
  link: {
    fontFamily: font.BOLD,
    fontSize: font.normal,
    lineHeight: 22,
    color: colors.tovanikGreen,
    textDecorationLine: 'underline',
  },
  version: { fontFamily: font.REGULAR, fontSize: font.xSmall, color: 'rgba(255, 255, 255, 0.7)' },
});
