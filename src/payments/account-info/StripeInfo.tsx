import { mdiClose } from '@mdi/js';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons';
import { space, text } from '@/components/design';
import { StatusBarReservedArea } from '@/components/header';
import { useCloseScreen } from '@/components/hooks';
import { SyncSafeAreaView } from '@/components/layout';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { pictureFile } from '@/platform/picture-file';
import { useAppSelector } from '@/state/hooks';
import { getTrainerStripeAccountId } from '@/state/profile';
import { GoStripeButton } from '../GoStripeButton';
import { HelpRequest } from './HelpRequest';

const headerPicture = pictureFile(require('./header.jpg'));

export default function StripeInfo() {
  const accountExists = Boolean(useAppSelector(getTrainerStripeAccountId));
  const close = useCloseScreen();
  return (
    <KeyboardScrollView keyboardShouldPersistTaps="handled" style={styles.screen} contentContainerStyle={styles.page}>
      <ImageBackground source={headerPicture} imageStyle={styles.picture} style={styles.header}>
        <StatusBarReservedArea />
        <IconButton
          path={mdiClose}
          color={colors.white}
          accessibilityLabel={t('General.GO_BACK')}
          onPress={close}
          style={styles.close}
        />
        <Text accessibilityRole="header" style={styles.title}>
          {t('Payments.CLEVER_DECISION')}
        </Text>
      </ImageBackground>
      <View style={styles.body}>
        <Text style={styles.lead}>{t('Payments.TRANSACT_YOUR_KYC')}</Text>
        <Text accessibilityRole="header" style={text.subtitle}>
          {t('Payments.KNOW_YOUR_CUSTOMER')}
        </Text>
        <Text style={text.body}>{t('Payments.STRIPE_KYC_INFO')}</Text>
      </View>
      <SyncSafeAreaView edges={['bottom']} style={styles.help}>
        <HelpRequest />
        <GoStripeButton
          accountExists={accountExists}
          text={t(accountExists ? 'Payments.EDIT_KYC' : 'Payments.LETS_GO_KYC')}
          style={styles.go}
        />
      </SyncSafeAreaView>
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { flexGrow: 1 },
  header: { overflow: 'hidden', backgroundColor: colors.deepGreen },
  picture: { width: '100%', height: '100%' },
  close: { alignSelf: 'flex-end', marginRight: space.xSmall },
  title: {
    ...text.subtitle,
    minHeight: 146,
    paddingHorizontal: space.xxLarge,
    color: colors.white,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  body: { flexGrow: 1, gap: space.medium, paddingHorizontal: space.large, paddingVertical: space.xLarge },
  lead: { ...text.body, fontFamily: font.BOLD },
  help: {
    gap: space.xLarge,
    paddingHorizontal: space.large,
    paddingVertical: space.xLarge,
    backgroundColor: colors.lightPaleGray,
  },
  go: { width: '100%', backgroundColor: colors.tovanikGreen },
});
