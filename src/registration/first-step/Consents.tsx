import type { NavigationProp } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { t } from '@/core/i18n';
import { UserRole } from '@/core/settings';
import { colors } from '@/core/theme';
import type { RouteParams } from '@/navigator/routeParams';
import { attribution } from '@/platform/attribution';
import { CheckboxLine } from './CheckboxLine';
import type { FirstStepForm } from './useFirstStepForm';

type Props = { form: FirstStepForm; navigation: Pick<NavigationProp<RouteParams>, 'navigate'> };

const ACCEPTANCE = ['ACCEPT_PRIVACY_POLICY', 'PPRIVACY', 'AND', 'TERMS'] as const;

const shownOf = ({ values, touched, errors }: FirstStepForm) => [
  values.type,
  values.privacyPolicy,
  values.newsLetter,
  touched.privacyPolicy,
  errors.privacyPolicy,
];

const showTheSame = (before: Props, now: Props) => {
  const shown = shownOf(now.form);
  return before.navigation === now.navigation && shownOf(before.form).every((value, index) => value === shown[index]);
};

/** Drawn anew only for its own part of the form, not for each letter typed above it. */
export const Consents = memo(function Consents({ form, navigation }: Props) {
  const { values, touched, errors, setFieldValue } = form;
  const openTerms = () => navigation.navigate(values.type === UserRole.RIDER ? 'TermsRider' : 'TermsTrainer');
  const privacyLink = <Link text={t('Registration.PPRIVACY')} onPress={() => navigation.navigate('Privacy')} />;
  const line = { values, touched, errors, setFieldValue };
  const reportTicking = (event: string, wasTicked: boolean) => () => {
    if (!wasTicked) attribution.logEvent(event);
  };
  return (
    <View style={styles.block}>
      <Text style={styles.explanation}>
        {t('Registration.PRIVACY_POLICY')} {privacyLink}
      </Text>
      <CheckboxLine
        {...line}
        field="privacyPolicy"
        additionalEvent={reportTicking('accepted_toc', values.privacyPolicy)}
        text={
          <Text>
            {t('Registration.ACCEPT_PRIVACY_POLICY')} {privacyLink} {t('Registration.AND')}{' '}
            <Link text={t('Registration.TERMS')} onPress={openTerms} />
          </Text>
        }
        label={ACCEPTANCE.map((key) => t(`Registration.${key}`)).join(' ')}
      />
      <CheckboxLine
        {...line}
        field="newsLetter"
        additionalEvent={reportTicking('partner_opt-in', values.newsLetter)}
        text={t('Registration.RECEIVE_NEWSLETTER')}
        label={t('Registration.RECEIVE_NEWSLETTER')}
      />
    </View>
  );
}, showTheSame);

const Link = ({ text: words, onPress }: { text: string; onPress: () => void }) => (
  <Text accessibilityRole="link" onPress={onPress} style={styles.link}>
    {words}
  </Text>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: space.xLarge, paddingTop: space.xLarge },
  explanation: { ...text.caption, marginBottom: space.medium },
  link: { color: colors.deepGreen, textDecorationLine: 'underline' },
});
