import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useUnsavedChanges } from '@/components/dialogs';
import { useObservableValue } from '@/components/hooks';
import { useForm } from '@/components/inputs/form';
import { SyncSafeAreaView } from '@/components/layout';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { HorseShoeHeader } from '../frame/HorseShoeHeader';
import { createQuestionary } from './createQuestionary';
import { preloadQuestionnaireData } from './preloadQuestionnaireData';
import { QuestionaryFooter } from './QuestionaryFooter';
import { QuestionarySlide } from './QuestionarySlide';
import { QuestionaryTitle } from './QuestionaryTitle';
import { initialValues, schema } from './questionaryValues';
import { SlideCarousel } from './SlideCarousel';

type Navigation = ScreenProps<'OnboardingQuestionary'>['navigation'];

export default function OnboardingQuestionary({ navigation }: { navigation: Navigation }) {
  const { questionary, state } = useQuestionary(navigation);
  const { slides, currentIndex, targetIndex } = state;
  return (
    <SyncSafeAreaView edges={['top', 'bottom']} style={styles.screen}>
      <KeyboardScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <HorseShoeHeader onCancel={questionary.closeOnboardingQuestionary} />
        <QuestionaryTitle slide={slides[currentIndex]?.name} />
        <SlideCarousel
          slides={slides.map(({ name }) => name)}
          currentIndex={currentIndex}
          targetIndex={targetIndex}
          onSettled={questionary.onSettled}
          renderSlide={(index) => <QuestionarySlide name={slides[index]?.name} questionary={questionary} />}
        />
        <QuestionaryFooter questionary={questionary} state={state} />
      </KeyboardScrollView>
    </SyncSafeAreaView>
  );
}

const useQuestionary = (navigation: Navigation) => {
  const form = useForm(() => initialValues, schema);
  const [questionary] = useState(() =>
    createQuestionary(form, (horseName) => navigation.replace('OnboardingFeaturesOfInterest', { horseName })),
  );
  useUnsavedChanges(questionary);

  useEffect(() => {
    let isShown = true;
    preloadQuestionnaireData().catch(() => {
      // Logged already. A rider who has left by now misses nothing.
      if (isShown) questionary.showErrorAndQuit();
    });
    return () => {
      isShown = false;
    };
  }, [questionary]);

  return { questionary, state: useObservableValue(questionary.state) };
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.mintGreen },
  content: { flexGrow: 1 },
});
