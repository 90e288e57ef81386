import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { space } from '@/components/design';
import { getFirstName } from '@/core/format';
import { t } from '@/core/i18n';
import { useAppSelector } from '@/state/hooks';
import { getUserName } from '@/state/profile';
import { OnboardingTitle } from '../frame/OnboardingTitle';
import { HorseyLifeTitle } from './HorseyLifeTitle';
import { QuestionarySlideName } from './questionarySlides';
import { titleLook } from './titleLook';

export const QuestionaryTitle = ({ slide }: { slide?: QuestionarySlideName }) => {
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.area, height < LOW_WINDOW && styles.lowArea]}>
      {slide === QuestionarySlideName.CONGRATULATIONS ? (
        <OnboardingTitle text={t('TrainingDiary.ONBOARDING.FIRST_LOGGED_ACTIVITY_CONGRATS')} />
      ) : (
        <View style={styles.title}>{slide === QuestionarySlideName.WELCOME ? <Greeting /> : <HorseyLifeTitle />}</View>
      )}
    </View>
  );
};

const Greeting = () => {
  const userName = getFirstName(useAppSelector(getUserName) ?? '');
  return (
    <>
      <Text accessibilityRole="header" numberOfLines={3} style={titleLook.text}>
        {t('TrainingDiary.ONBOARDING.GREETINGS_FOR_USER_TITLE_TEMPLATE', { userName })}
      </Text>
      <Text style={[titleLook.text, titleLook.highlight]}>
        {t('TrainingDiary.ONBOARDING.GREETINGS_FOR_USER_SUB_TITLE')}
      </Text>
    </>
  );
};

/** Here the questions need the room more than the title does. */
const LOW_WINDOW = 700;

const styles = StyleSheet.create({
  area: { height: 140 },
  lowArea: { height: 'auto', minHeight: 104, paddingBottom: space.medium },
  title: { marginTop: 18, marginHorizontal: space.large, alignItems: 'center' },
});
