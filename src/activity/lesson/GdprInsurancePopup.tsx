import { StyleSheet, Text } from 'react-native';
import { SingleActionDialog } from '@/components/dialogs/SingleActionDialog';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { openLink } from '@/core/openLink';
import { webAddresses } from '@/core/settings';
import { colors } from '@/core/theme';

const openPrivacyPage = () => openLink(webAddresses.insurancePartnerPrivacy).catch(logUnhandled('GdprInsurancePopup'));

export const GdprInsurancePopup = ({ onAccept, onCancel }: { onAccept(): void; onCancel(): void }) => (
  <SingleActionDialog
    title={t('Training.GDPR.TITLE')}
    message={
      <Text>
        {t('Training.GDPR.MESSAGE')}{' '}
        <Text accessibilityRole="link" onPress={openPrivacyPage} style={styles.link}>
          {t('Training.GDPR.HERE')}
        </Text>
      </Text>
    }
    okText={t('Training.GDPR.ACCEPT')}
    onResolve={(answer) => (answer === SingleActionDialog.Result.OK ? onAccept() : onCancel())}
  />
);

const styles = StyleSheet.create({
  link: { color: colors.tovanikGreen, textDecorationLine: 'underline' },
});
