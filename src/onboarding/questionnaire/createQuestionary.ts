import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { findFaults } from '@/components/inputs/form';
import { TokenStore } from '@/core/api/tokens';
import { createObservableValue, sleep } from '@/core/events';
import { createLogger, errorMessage, logUnhandled } from '@/core/log';
import { NavigationService } from '@/navigator/NavigationService';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { keyboard } from '@/platform/keyboard';
import { getStore } from '@/state/getStore';
import { markOnboardingPassed } from '@/state/profile';
import { getHorseCreationParams } from '@/state/training-diary';
import { askToQuitOnboarding } from '../frame/askToQuitOnboarding';
import { trackOnboardingEvent } from '../frame/trackOnboardingEvent';
import { createFirstHorse, saveHorseBelonging } from './firstHorse';
import { QuestionarySlideName, questionarySlides, slidesWithoutDiscipline } from './questionarySlides';
import { type QuestionaryForm, schema } from './questionaryValues';

const TAG = 'OnboardingQuestionary';
const logger = createLogger(TAG);

const initialState = {
  slides: questionarySlides,
  /** Where the carousel has come to rest, and where it is on its way to. */
  currentIndex: 0,
  targetIndex: 0,
};

export type QuestionaryState = typeof initialState;

/** The questionnaire of one new rider: how its slides move, what each step saves, and the ways out. */
export const createQuestionary = (form: QuestionaryForm, showFeatures: (horseName: string) => void) => {
  const { dispatch, getState } = getStore();
  const state = createObservableValue(initialState);
  const isSamePerson = TokenStore.rememberSignIn();
  /** The rider or a failure has closed the questionnaire, and leaving it asks no question any more. */
  let isLeaving = false;
  /** One failure is told, not each that follows from it. */
  let hasFailed = false;

  const update = (changes: Partial<QuestionaryState>) => state.set({ ...state.get(), ...changes });

  const markPassed = () => dispatch(markOnboardingPassed());

  const quitAfterError = async () => {
    isLeaving = true;
    await sleep(200);
    await promiseDialog(ErrorDialog);
    NavigationShortcuts.feed.home();
  };

  const showErrorAndQuit = () => {
    // Calls that end with the sign-in concern nobody on the signed-out screen.
    if (hasFailed || !isSamePerson()) return;
    hasFailed = true;
    quitAfterError().catch(logUnhandled(TAG));
  };

  const horse = createFirstHorse(showErrorAndQuit);

  /** A phone's keyboard puts a blank behind the words that it suggests. */
  const readName = () => form.getValues().name.trim();

  const saveHorse = () => {
    horse.save({ name: readName(), disciplineId: form.getValues().disciplineId }).catch(logUnhandled(TAG));
  };

  const openFeaturesOfInterest = () => {
    if (isLeaving) return;
    isLeaving = true;
    showFeatures(readName());
    markPassed().catch(logUnhandled(TAG));
  };

  const moveBy = (step: number) => {
    keyboard.dismiss();
    update({ targetIndex: state.get().currentIndex + step });
  };

  /** What the forward button does once the slide's answers are complete, beside moving on. */
  const savingSteps: Partial<Record<QuestionarySlideName, () => void>> = {
    [QuestionarySlideName.HORSE_BELONGING]: () => {
      const { horseBelonging, ...comments } = form.getValues();
      saveHorseBelonging({
        type: horseBelonging,
        otherTypeComment: comments.horseBelongingOtherTypeComment,
        dontRideHorsesTypeComment: comments.horseBelongingDontRideHorsesTypeComment,
      }).catch(logUnhandled(TAG));
    },
    [QuestionarySlideName.HORSE_NAME]: () => {
      if (!getHorseCreationParams(getState()).disciplines) {
        logger.warn('Disciplines not loaded yet');
        update({ slides: slidesWithoutDiscipline });
      }
      // The slide about the discipline, which saves the horse otherwise, is left out.
      if (state.get().slides === slidesWithoutDiscipline) saveHorse();
    },
    [QuestionarySlideName.HORSE_DISCIPLINE]: saveHorse,
    [QuestionarySlideName.LAST_ACTIVITY_RATING]: () => {
      const { lastActivityDate: date, lastActivityRating: rating, disciplineId } = form.getValues();
      markPassed().catch(logUnhandled(TAG));
      if (date) horse.logHorseEvent({ date, rating, disciplineId }).catch(logUnhandled(TAG));
    },
  };

  const goForward = () => {
    const { slides, currentIndex } = state.get();
    const slide = slides[currentIndex];
    if (!slide) return;
    const values = form.getValues();
    const faults = findFaults(values, schema);
    const wrongField = slide.fields.find((field) => faults[field]);
    if (wrongField) {
      form.touch(wrongField);
      trackOnboardingEvent(`${slide.event}_hit_validation`);
      return;
    }
    trackOnboardingEvent(`${slide.event}_next`, slide.describe?.(values));
    savingSteps[slide.name]?.();
    if (slide.name === QuestionarySlideName.CONGRATULATIONS) openFeaturesOfInterest();
    else moveBy(1);
  };

  const skip = () => {
    const { slides, currentIndex } = state.get();
    const slide = slides[currentIndex];
    trackOnboardingEvent(`${slide?.event}_skip`);
    // Only the training is put off there: the horse has its name.
    if (slide?.name === QuestionarySlideName.HORSE_DISCIPLINE && !isLeaving) saveHorse();
    openFeaturesOfInterest();
  };

  const chooseInterestsInstead = () => {
    isLeaving = true;
    markPassed().catch(logUnhandled(TAG));
    NavigationShortcuts.feed.home();
    NavigationService.navigate('ChangeRiderInterests');
    trackOnboardingEvent('choose_interests');
  };

  /** A second press while the slides still move would repeat the first: it would even log the training twice. */
  const atRest = (action: () => void) => () => {
    const { currentIndex, targetIndex } = state.get();
    if (currentIndex === targetIndex) action();
  };

  return {
    form,
    state,
    showErrorAndQuit,

    onNext: atRest(goForward),
    onBack: atRest(() => moveBy(-1)),
    onSkip: atRest(skip),
    onChooseInterestsInstead: atRest(chooseInterestsInstead),
    onSettled: () => update({ currentIndex: state.get().targetIndex }),

    closeOnboardingQuestionary: () => {
      trackOnboardingEvent('close');
      NavigationShortcuts.feed.home();
      markPassed().catch((error) =>
        logger.error('Error during quit the onboarding.', { message: errorMessage(error) }),
      );
    },
    checkIfHaveUnsavedChanges: () => !isLeaving && !horse.isSaved(),
    checkIfUserWantsToLeave: async () => {
      if (!(await askToQuitOnboarding())) return false;
      markPassed().catch(logUnhandled(TAG));
      return true;
    },
  };
};

export type Questionary = ReturnType<typeof createQuestionary>;
