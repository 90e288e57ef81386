import { StyleSheet, Text, View } from 'react-native';
import { FormattedText } from '@/components/cards';
import { space, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import type { ScreenProps } from '@/navigator/routeParams';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { OnboardingFooter } from '../frame/OnboardingFooter';
import { trackOnboardingEvent } from '../frame/trackOnboardingEvent';
import { FeatureItem, FeatureSubItem } from './FeatureItem';
import { InterestPage } from './InterestPage';
import { ifNarrowScreen } from './ifNarrowScreen';
import {
  type FeatureSection,
  getFeaturesListForScreenType,
  getRelatedFeaturesScreenType,
  RelatedFeaturesScreenType,
} from './relatedFeatures';

const close = () => {
  trackOnboardingEvent('related_features_close');
  NavigationShortcuts.feed.home();
};

const finish = () => {
  trackOnboardingEvent('related_features_next');
  NavigationService.navigate('OnboardingAnalyticsFinalSlide');
};

export default function OnboardingRelatedFeatures({ route }: ScreenProps<'OnboardingRelatedFeatures'>) {
  const { interests, horseName } = route.params;
  const type = getRelatedFeaturesScreenType(interests);
  const { features } = getFeaturesListForScreenType(type);
  return (
    <InterestPage
      title={t('TrainingDiary.ONBOARDING.RELATED_FEATURES.HEADER')}
      onClose={close}
      footer={
        <OnboardingFooter currentIndex={8} style={styles.footer}>
          <OnboardingFooter.Button text={t('General.FINISH')} onPress={finish} />
        </OnboardingFooter>
      }
    >
      <View style={styles.card}>
        <FormattedText accessibilityRole="header" style={styles.heading} strongStyle={styles.strong}>
          {horseName && type !== RelatedFeaturesScreenType.NO_INTERESTS
            ? t('TrainingDiary.ONBOARDING.RELATED_FEATURES.TITLE', { horseName })
            : t('TrainingDiary.ONBOARDING.RELATED_FEATURES.NO_FEATURES_TITLE')}
        </FormattedText>
        {features.map((section) => (
          <Section key={section.sectionName} {...section} />
        ))}
      </View>
    </InterestPage>
  );
}

const Section = ({ sectionIcon: Icon, sectionName, lines }: FeatureSection) => (
  <View style={styles.section}>
    <View style={styles.sectionTitle}>
      <Icon style={styles.icon} />
      <Text style={styles.sectionName}>{sectionName}</Text>
    </View>
    <View style={[styles.lines, ifNarrowScreen(styles.closeLines)]}>
      {lines.map(({ text: line, isSubItem, index }) => {
        const Line = isSubItem ? FeatureSubItem : FeatureItem;
        return <Line key={index} text={line} animationDelay={index * 200} />;
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    marginTop: space.xLarge,
    marginHorizontal: space.large,
    padding: 20,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  heading: { ...text.subtitle, textAlign: 'center' },
  strong: { color: colors.tovanikGreen },
  footer: { minHeight: 0, paddingBottom: space.xLarge },
  section: { marginTop: 20 },
  sectionTitle: { flexDirection: 'row', gap: space.small },
  // Whatever the distance among the lines, the first stays close to its title.
  lines: { marginTop: space.medium - 20 },
  closeLines: { marginTop: space.medium - 10 },
  icon: { flexShrink: 0, width: 20, height: 20, color: colors.tovanikGreen },
  sectionName: {
    flexShrink: 1,
    fontFamily: font.BOLD,
    fontSize: font.xNormal,
    lineHeight: 21,
    color: colors.tovanikGreen,
  },
});
