import { renderHook } from '@testing-library/react';
import { useForm } from '@/components/inputs/form';
import { type Asked, serve, settle } from '@/core/api/testServer';
import { getUtcDateTime, yyyyMmDdToDate } from '@/core/format';
import { LOADING_PROFILE_SUCCESS } from '@/core/settings';
import { Notifications } from '@/navigator/push';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { attribution } from '@/platform/attribution';
import { loadWeekHorseEventsForAllMyHorses } from '@/state/feed';
import { getStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { getHorseSavingLoading } from '@/state/training-diary';
import { createQuestionary } from './createQuestionary';
import { HorseBelonging } from './HorseBelonging';
import { preloadQuestionnaireData } from './preloadQuestionnaireData';
import { chooseHorseBelonging, initialValues, schema } from './questionaryValues';

const goHome = jest.spyOn(NavigationShortcuts.feed, 'home').mockReturnValue();
const countEvent = jest.spyOn(attribution, 'logEvent').mockReturnValue();
const ignoreNextAchievement = jest.spyOn(Notifications, 'ignoreNextAchievement');
const openFeatures = jest.fn();

const HACKING = 4;
const WITHOUT_TRAINING_TYPE = 10;

const disciplines = [HACKING, WITHOUT_TRAINING_TYPE].map((id) => ({ id, name: `Discipline ${id}` }));

const answers: Record<string, unknown> = {
  'GET /trainingDiary/horses/creation-parameters': { breeds: [], colours: [], disciplines },
  'GET /trainingDiary/event/creation-parameters': { trainingTypes: [], surfaceTypes: [], questionnaires: {} },
  'GET /trainingDiary/horses/disciplines-to-training-types': { [HACKING]: 4 },
  'GET /trainingDiary/horses/my': [],
  'POST /trainingDiary/horses': 'bella',
  'GET /trainingDiary/calendar': { events: [], analyses: [] },
};

const callOf = ({ method, path }: Pick<Asked, 'method' | 'path'>) => `${method} ${path.replace(/(calendar).*/, '$1')}`;

const start = (refused?: string, known: typeof answers = {}) => {
  const asked = serve(async ({ method, path }) => {
    const request = callOf({ method, path });
    return request === refused ? { status: 500 } : { body: await { ...answers, ...known }[request] };
  });
  createStore().dispatch({ type: LOADING_PROFILE_SUCCESS, result: { id: 'maja', type: 'Rider' } });
  const { result } = renderHook(() => useForm(() => initialValues, schema));
  const questionary = createQuestionary(result.current, openFeatures);
  const next = () => {
    questionary.onNext();
    questionary.onSettled();
  };
  const slide = () => {
    const { slides, currentIndex } = questionary.state.get();
    return slides[currentIndex]?.name;
  };
  return { ...questionary, next, slide, asked };
};

const told = (asked: Asked[], path: string) =>
  asked.filter((request) => request.method !== 'GET' && request.path === path);

const comeToTheName = ({ next, form }: ReturnType<typeof start>) => {
  next();
  chooseHorseBelonging(form, HorseBelonging.MY_OWN_HORSE);
  next();
};

const finish = async ({ next, form, onNext }: ReturnType<typeof start>) => {
  form.setValue('lastActivityDate', yyyyMmDdToDate('2026-03-09'));
  next();
  form.setValue('lastActivityRating', 3);
  onNext();
  onNext();
  await settle();
};

afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

it('creates one horse, however often its discipline changes, and logs one training', async () => {
  const questionary = start();
  await preloadQuestionnaireData();
  comeToTheName(questionary);
  questionary.form.setValue('name', 'Bella');
  questionary.next();
  questionary.form.setValue('disciplineId', WITHOUT_TRAINING_TYPE);
  questionary.next();
  questionary.onBack();
  questionary.onSettled();
  questionary.form.setValue('disciplineId', HACKING);
  questionary.next();
  await finish(questionary);

  const horses = told(questionary.asked, '/trainingDiary/horses');
  expect(horses.map(({ method, query, body }) => [method, `${query}`, body])).toEqual([
    ['POST', '', { name: 'Bella', disciplineId: WITHOUT_TRAINING_TYPE }],
    ['PUT', 'horseId=bella', { name: 'Bella', disciplineId: HACKING }],
  ]);
  expect(told(questionary.asked, '/trainingDiary/event/logged').map(({ body }) => body)).toEqual([
    {
      horseId: 'bella',
      start: '2026-03-09T04:00:00.000Z',
      duration: 60,
      trainingType: 4,
      completedQuestionnaire: { withOverallRatingAnswer: [{ questionId: 1000, answeredValue: 3 }] },
    },
  ]);
  expect(ignoreNextAchievement.mock.calls).toEqual([['1_logged_event']]);
  expect(questionary.checkIfHaveUnsavedChanges()).toBe(false);
});

it('creates the horse from its name where the disciplines are not there in time', async () => {
  const questionary = start();
  comeToTheName(questionary);
  questionary.form.setValue('name', 'Bella');
  questionary.next();
  expect(questionary.slide()).toBe('LAST_ACTIVITY_DATE');
  await finish(questionary);
  expect(told(questionary.asked, '/trainingDiary/horses').map(({ body }) => body)).toEqual([{ name: 'Bella' }]);
  const [training] = told(questionary.asked, '/trainingDiary/event/logged');
  expect(training?.body).toMatchObject({ horseId: 'bella', trainingType: 32 });
});

it("brings the horse into the diary and its training into the feed's week", async () => {
  const questionary = start();
  const { dispatch, getState } = getStore();
  await dispatch(loadWeekHorseEventsForAllMyHorses());
  comeToTheName(questionary);
  questionary.form.setValue('name', 'Bella');
  questionary.next();
  expect(getHorseSavingLoading(getState())).toBe(true);
  await finish(questionary);
  expect(getHorseSavingLoading(getState())).toBe(false);
  const calls = questionary.asked.map(callOf);
  const isReadAfter = (read: string, write: string) => calls.lastIndexOf(read) > calls.indexOf(write);
  expect(isReadAfter('GET /trainingDiary/horses/my', 'POST /trainingDiary/horses')).toBe(true);
  expect(isReadAfter('GET /trainingDiary/calendar', 'POST /trainingDiary/event/logged')).toBe(true);
});

it('opens the diary after ten seconds while the creation of the horse hangs', async () => {
  jest.useFakeTimers();
  let answer = () => {};
  const creation = new Promise((resolve) => (answer = () => resolve('bella')));
  const questionary = start(undefined, { 'POST /trainingDiary/horses': creation });
  const isDiaryWaiting = () => getHorseSavingLoading(getStore().getState());
  comeToTheName(questionary);
  questionary.form.setValue('name', 'Bella');
  questionary.next();
  await jest.advanceTimersByTimeAsync(9_900);
  expect(isDiaryWaiting()).toBe(true);
  await jest.advanceTimersByTimeAsync(100);
  expect(isDiaryWaiting()).toBe(false);
  answer();
  await jest.advanceTimersByTimeAsync(0);
  expect(questionary.asked.map(callOf).slice(-2)).toEqual([
    'POST /trainingDiary/horses',
    'GET /trainingDiary/horses/my',
  ]);
});

it('keeps the horse when only the training is put off, under the name it has by then', async () => {
  const questionary = start();
  await preloadQuestionnaireData();
  comeToTheName(questionary);
  questionary.form.setValue('name', 'Bella ');
  questionary.next();
  questionary.onSkip();
  questionary.onSkip();
  await settle();
  expect(told(questionary.asked, '/trainingDiary/horses').map(({ body }) => body)).toEqual([{ name: 'Bella' }]);
  expect(told(questionary.asked, '/trainingDiary/event/logged')).toEqual([]);
});

it('logs no training for a horse that could not be created, and leaves after one message', async () => {
  const home = new Promise<void>((resolve) => goHome.mockImplementationOnce(resolve));
  const questionary = start('POST /trainingDiary/horses');
  comeToTheName(questionary);
  questionary.form.setValue('name', 'Bella');
  questionary.next();
  await finish(questionary);
  await home;
  expect(told(questionary.asked, '/trainingDiary/event/logged')).toEqual([]);
  expect(goHome).toHaveBeenCalledTimes(1);
  expect(questionary.checkIfHaveUnsavedChanges()).toBe(false);
});

it('says what is missing only once it is asked for, and goes on without the answer that is saved', () => {
  const questionary = start('POST /trainingDiary/horses/belonging-informations');
  const error = questionary.form.messageOf;
  questionary.next();
  expect(error('horseBelonging')).toBeUndefined();
  questionary.next();
  expect(error('horseBelonging')).toBe('TrainingDiary.ENTER_ANSWER_TO_CONTINUE');

  chooseHorseBelonging(questionary.form, HorseBelonging.OTHER);
  questionary.next();
  expect(error('horseBelongingOtherTypeComment')).toBe('General.REQUIRED_FIELD');
  questionary.form.setValue('horseBelongingOtherTypeComment', ' ');
  expect(error('horseBelongingOtherTypeComment')).toBe('General.REQUIRED_FIELD');
  questionary.form.setValue('horseBelongingOtherTypeComment', 'ponies');
  chooseHorseBelonging(questionary.form, HorseBelonging.I_DO_NOT_RIDE_HORSES);
  expect(error('horseBelongingOtherTypeComment')).toBeUndefined();
  questionary.form.setValue('horseBelongingDontRideHorsesTypeComment', 'I drive');
  questionary.next();
  expect(questionary.slide()).toBe('HORSE_NAME');
  expect(told(questionary.asked, '/trainingDiary/horses/belonging-informations').map(({ body }) => body)).toEqual([
    { type: 'IDoNotRideHorses', otherTypeComment: null, dontRideHorsesTypeComment: 'I drive' },
  ]);
  const events = countEvent.mock.calls.map(([name]) => name.replace('OnboardingEvent_2_', ''));
  expect(events).toEqual([
    'welcome_next',
    'horse_belonging_hit_validation',
    'horse_belonging_hit_validation',
    'horse_belonging_next',
  ]);
});

it('opens the next pages once, with the name that was entered, and marks the questionnaire as passed', async () => {
  const questionary = start();
  comeToTheName(questionary);
  questionary.form.setValue('name', 'Bella');
  expect(questionary.checkIfHaveUnsavedChanges()).toBe(true);
  questionary.onSkip();
  questionary.onSkip();
  await settle();
  expect(openFeatures.mock.calls).toEqual([['Bella']]);
  expect(questionary.checkIfHaveUnsavedChanges()).toBe(false);
  expect(told(questionary.asked, '/users/me').map(({ body }) => body)).toEqual([
    { onboarded: true, hasPassedOnboardingQuestionary: true },
  ]);
});

const loggedAt = (day: string, time: string) => ({ eventType: 'logged', start: getUtcDateTime(day, time) });

it.each([
  ['goes on with the horse of a first try', { name: 'Bela', disciplineId: 5 }, [], ['PUT'], 1],
  ['keeps the training of a first try', { name: 'Bella' }, [loggedAt('2026-03-09', '21:00')], ['PUT'], 0],
  ["logs it beside another day's", { name: 'Bella' }, [loggedAt('2026-03-08', '21:00')], ['PUT'], 1],
  ['leaves a horse from the editor alone', { name: 'Saga', disciplineId: 5, longName: 'Saga' }, [], ['POST'], 1],
  ['leaves one alone that has only its stable name', { name: 'Saga' }, [], ['POST'], 1],
  ['leaves a stallion without a full name alone', { name: 'Max', disciplineId: 5, gender: 0 }, [], ['POST'], 1],
  ["leaves somebody else's horse alone", { name: 'Bella', ownerId: 'lisa' }, [], ['POST'], 1],
])('answered again, %s', async (_, horse, events, horseWrites, trainings) => {
  const questionary = start(undefined, {
    'GET /trainingDiary/horses/my': [{ id: 'earlier', ownerId: 'maja', ...horse }],
    'GET /trainingDiary/eventsForCertainHorse': { events },
  });
  await preloadQuestionnaireData();
  comeToTheName(questionary);
  questionary.form.setValue('name', 'Bella');
  questionary.next();
  questionary.form.setValue('disciplineId', HACKING);
  questionary.next();
  await finish(questionary);
  expect(told(questionary.asked, '/trainingDiary/horses').map(({ method }) => method)).toEqual(horseWrites);
  expect(told(questionary.asked, '/trainingDiary/event/logged')).toHaveLength(trainings);
});
