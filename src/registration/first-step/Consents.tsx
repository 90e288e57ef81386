/*
 * Shows the privacy explanation and the two consents of the first step, the policy with its terms
 * and the newsletter. The ticks are kept in the form that is passed in, and the links open their
 * documents through `navigation`. Ticking a box is also reported as an event.
 */
import type { NavigationProp } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { t } from '@/core/i18n/first';
import { UserRole } from '@/core/settings';
import { colors } from '@/core/theme';
import type { RouteParams } from '@/navigator/routeParams';
import { attribution } from '@/platform/attribution';
import { CheckboxLine } from './CheckboxLine';
import type { FirstStepForm } from './firstStepForm';

type Props = { form: FirstStepForm; navigation: Pick<NavigationProp<RouteParams>, 'navigate'> };

/**
 * The acceptance sentence in reading order, joined with spaces into a label because the visible
 * one is made of nodes. Its order has to match the text built in `Consents`, or screen readers
 * hear another sentence.
 */
const ACCEPTANCE = ['ACCEPT_PRIVACY_POLICY', 'PPRIVACY', 'AND', 'TERMS'] as const;

/**
 * Makes the handler for one event. Unticking logs nothing, and ticking once more logs the event
 * again.
 */
const reportTicking = (event: string) => (isTicked: boolean) => {
  if (isTicked) attribution.logEvent(event);
};

export const Consents = ({ form, navigation }: Props) => {
  const isRider = form.getValues().type === UserRole.RIDER;
  const openTerms = () => navigation.navigate(isRider ? 'TermsRider' : 'TermsTrainer');
  // One element serves both the explanation and the acceptance text, so the two open the same
  // screen.
  const privacyLink = <Link text={t('Registration.PPRIVACY')} onPress={() => navigation.navigate('Privacy')} />;
  return (
    <View style={styles.block}>
      <Text style={styles.explanation}>
        {t('Registration.PRIVACY_POLICY')} {privacyLink}
      </Text>
      <CheckboxLine
        form={form}
        field="privacyPolicy"
        additionalEvent={reportTicking('accepted_toc')}
        text={
          <Text>
            {t('Registration.ACCEPT_PRIVACY_POLICY')} {privacyLink} {t('Registration.AND')}{' '}
            <Link text={t('Registration.TERMS')} onPress={openTerms} />
          </Text>
        }
        label={ACCEPTANCE.map((key) => t(`Registration.${key}`)).join(' ')}
      />
      <CheckboxLine
        form={form}
        field="newsLetter"
        additionalEvent={reportTicking('partner_opt-in')}
        text={t('Registration.RECEIVE_NEWSLETTER')}
        label={t('Registration.RECEIVE_NEWSLETTER')}
      />
    </View>
  );
};

/**
 * Within a checkbox's text the innermost press handler takes the press, so opening a document does
 * not tick the box as well.
 */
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
