import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { t } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { OnboardingFooter } from '../frame/OnboardingFooter';
import { InterestCard } from './InterestCard';
import { InterestPage } from './InterestPage';
import { cardRows } from './interestCards';
import { useFeaturesOfInterest } from './useFeaturesOfInterest';

export default function OnboardingFeaturesOfInterest(props: ScreenProps<'OnboardingFeaturesOfInterest'>) {
  const { interests, onMark, onSave, onSkip, onClose } = useFeaturesOfInterest(props);
  return (
    <InterestPage
      title={t('SelectInterests.TITLE')}
      onClose={onClose}
      footer={
        <OnboardingFooter currentIndex={7} skipText={t('TrainingDiary.ONBOARDING.SKIP_INTERESTS')} onSkip={onSkip}>
          <OnboardingFooter.Button text={t('General.SAVE')} onPress={onSave} />
        </OnboardingFooter>
      }
    >
      <Text style={styles.subtitle}>{t('SelectInterests.SUBTITLE')}</Text>
      <View style={styles.rows}>
        {cardRows.map((row) => (
          <View key={row[0]?.name} style={styles.row}>
            {row.map(({ name, Icon, title }) => (
              <InterestCard
                key={name}
                Icon={Icon}
                title={t(title)}
                marked={interests[name]}
                onMark={() => onMark(name)}
                style={styles.card}
              />
            ))}
          </View>
        ))}
      </View>
    </InterestPage>
  );
}

const styles = StyleSheet.create({
  subtitle: { ...text.body, marginTop: space.small, marginHorizontal: space.large, textAlign: 'center' },
  rows: { flexGrow: 1, gap: space.large, marginTop: space.xLarge, marginHorizontal: space.large },
  row: { flexGrow: 1, minHeight: 128, flexDirection: 'row', gap: space.large },
  card: { flex: 1 },
});
